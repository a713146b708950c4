import { type ComponentType, type ReactNode, useEffect } from 'react';

import { log } from '../platform/log';
import { useAppDispatch, useAppSelector } from '../store';
import { hideModal } from '../store/common/plain';
import type { Modal } from '../store/common/slice';
import { showToast } from '../utils/toast';
import { Guard } from './Guard';

/** The app's dialogs by the key that opens them. */
export type Dialogs = Readonly<Record<string, ComponentType<any> | undefined>>;

type GuardProps = { modal?: unknown; onFailure: () => void; children: ReactNode };

/** A dialog that fails goes, and the app stays. The next one that is opened gets its chance. */
export const DialogGuard = ({ modal, onFailure, children }: GuardProps) => {
  const dismiss = (error: Error) => {
    log.warn('A dialog has failed', error);
    showToast('error', 'Something went wrong');
    onFailure();
  };
  return (
    <Guard subject={modal} onFailure={dismiss}>
      {children}
    </Guard>
  );
};

function Shown({ modal, dialogs }: { modal: Modal; dialogs: Dialogs }) {
  const dispatch = useAppDispatch();
  const { type, props } = modal;
  const Dialog = type ? dialogs[type] : undefined;
  const missing = Dialog ? undefined : type;
  useEffect(() => {
    if (missing) log.warn(`No dialog has the key ${missing}`);
  }, [missing]);
  return (
    <DialogGuard
      modal={modal}
      onFailure={() => dispatch(hideModal(type ?? '', { ...props, show: undefined }))}
    >
      {Dialog && props.show !== undefined && <Dialog {...props} />}
    </DialogGuard>
  );
}

/**
 * Shows the app-wide dialogs that the store names. One closes by staying named with `show` false, so that it can leave
 * softly and keep its state; one without `show` is gone at once.
 */
export function ModalRoot({ dialogs }: { dialogs: Dialogs }) {
  const modals = useAppSelector((state) => state.common.modals);
  return Object.entries(modals).map(([place, modal]) => (
    <Shown key={place} modal={modal} dialogs={dialogs} />
  ));
}
