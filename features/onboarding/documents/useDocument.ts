import { useState } from 'react';

import type { PickedFile } from '../../../platform/pickers';
import { store, useAppDispatch, useAppSelector } from '../../../store';
import type { KycDocumentStatus } from '../slices/kyc';
import { type DocumentRoute, documents } from './documents';

/** One of the documents as the partner's record and its review have it, and the way to another file. */
export function useDocument(route: DocumentRoute) {
  const { status: field, progress, fileOf, upload } = documents[route];
  const dispatch = useAppDispatch();
  const partner = useAppSelector((state) => state.app.kyc.profile);
  const status = useAppSelector((state) => state.app.kyc.status);
  const progressText = useAppSelector((state) => state.app.kyc[progress]);
  const [answered, setAnswered] = useState<KycDocumentStatus | null>();

  return {
    route,
    partner,
    /** On record, if only as a rejected one. */
    file: fileOf(partner),
    /** A new file answers the rejection, also while the next reviews are on their way. */
    isRejected: status?.[field] === 'Rejected' && status !== answered,
    progress: Number(progressText),
    upload: async (file: PickedFile) => {
      const reply = await dispatch(upload(file));
      if (reply) setAnswered(store.getState().app.kyc.status);
      return reply;
    },
  };
}
export type Document = ReturnType<typeof useDocument>;
