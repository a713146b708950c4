import { Component, useEffect, type ComponentType, type ReactNode } from 'react';

import { log } from '../platform/log';
import { useAppDispatch, useAppSelector } from '../store';
import { hideModal } from '../store/common/plain';
import { showToast } from '../utils/toast';

/** The app's dialogs by the key that opens them. */
export type Dialogs = Readonly<Record<string, ComponentType<any> | undefined>>;

type GuardProps = { modal?: unknown; onFailure: () => void; children: ReactNode };

/** A dialog that fails goes, and the app stays. The next one that is opened gets its chance. */
export class DialogGuard extends Component<GuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    log.warn('A dialog has failed', error);
    showToast('error', 'Something went wrong');
    this.props.onFailure();
  }

  componentDidUpdate({ modal }: GuardProps) {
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
  const dispatch = useAppDispatch();
  const modal = useAppSelector((state) => state.common.modal);
  const { type, props } = modal;
  const Dialog = type ? dialogs[type] : undefined;
  const missing = type && !Dialog ? type : undefined;
  useEffect(() => {
    if (missing) log.warn(`No dialog has the key ${missing}`);
  }, [missing]);
  return (
    <DialogGuard modal={modal} onFailure={() => dispatch(hideModal('', {}))}>
      {Dialog && <Dialog {...props} />}
    </DialogGuard>
  );
}
