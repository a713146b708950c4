import { Component, type ReactNode } from 'react';

import { log } from '../../platform/log';

type Props<Row> = { row: Row; render: (row: Row) => ReactNode };

const Drawn = <Row,>({ row, render }: Props<Row>) => render(row);

/** Draws a row of an answer. One that can't be drawn costs only itself. */
export class RowGuard<Row> extends Component<Props<Row>, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    log.warn('A row could not be drawn', error);
  }

  // A list reuses it for another row.
  componentDidUpdate({ row }: Props<Row>) {
    if (this.state.hasFailed && row !== this.props.row) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : <Drawn {...this.props} />;
  }
}
