import { Component, type ReactNode } from 'react';

type Props = {
  /** What the content is drawn from: with another one it gets a new chance. */
  subject?: unknown;
  onFailure: (error: Error) => void;
  /** Stands in the place of content that can't be drawn; nothing unless told otherwise. */
  fallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Content that can't be drawn costs only itself, not all that stands around it. */
export class Guard extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    this.props.onFailure(error);
  }

  componentDidUpdate({ subject }: Props) {
    if (this.state.hasFailed && subject !== this.props.subject) this.retry();
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}
