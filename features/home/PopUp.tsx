import { Suspense, useState, type ReactNode } from 'react';

import { DialogGuard } from '../../components/ModalRoot';

/** A pop-up whose code loads when it first opens. From then on it stays, so that it can leave softly. */
export function PopUp({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  if (!wasOpen) return null;
  return (
    <DialogGuard modal={isOpen}>
      <Suspense fallback={null}>{children}</Suspense>
    </DialogGuard>
  );
}
