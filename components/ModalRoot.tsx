import { Suspense, useEffect, type ComponentType } from 'react';

import { log } from '../platform/log';
import { useAppSelector } from '../store';

/** The app's dialogs by the key that opens them. */
export type Dialogs = Readonly<Record<string, ComponentType<any> | undefined>>;

/**
 * Shows the one app-wide dialog that the store names. A dialog closes by staying named with `show` false,
 * so that it can leave softly and keep its state.
 */
export function ModalRoot({ dialogs }: { dialogs: Dialogs }) {
  const { type, props } = useAppSelector((state) => state.common.modal);
  const Dialog = type ? dialogs[type] : undefined;
  const missing = type && !Dialog ? type : undefined;
  useEffect(() => {
    if (missing) log.warn(`No dialog has the key ${missing}`);
  }, [missing]);
  return <Suspense fallback={null}>{Dialog && <Dialog {...props} />}</Suspense>;
}
