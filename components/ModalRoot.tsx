import { Component, useEffect, type ComponentType, type ReactNode } from 'react';

import { log } from '../platform/log';
import { useAppSelector } from '../store';
import { showToast } from '../utils/toast';

/** The app's dialogs by the key that opens them. */
export type Dialogs = Readonly<Record<string, ComponentType<any> | undefined>>;

/** A dialog that fails goes, and the app stays. The next one that is opened gets its chance. */
export class DialogGuard extends Component<{ modal: unknown; children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    log.warn('A dialog has failed', error);
    showToast('error', 'Something went wrong');
  }

  componentDidUpdate({ modal }: { modal: unknown }) {
    if (this.state.hasFailed && modal !== this.props.modal) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/**
 * Shows the one app-wide dialog that the store names. A dialog closes by staying named with `show` false,
 * so that it can leave softly and keep its state.
 */
export function ModalRoot({ dialogs }: { dialogs: Dialogs }) {
  const modal = useAppSelector((state) => state.common.modal);
  const { type, props } = modal;
  const Dialog = type ? dialogs[type] : undefined;
  const missing = type && !Dialog ? type : undefined;
  useEffect(() => {
    if (missing) log.warn(`No dialog has the key ${missing}`);
  }, [missing]);
  return <DialogGuard modal={modal}>{Dialog && <Dialog {...props} />}</DialogGuard>;
}
