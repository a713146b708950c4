import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ZVText } from '../../../components/kit/ZVText';
import { useAppSelector } from '../../../store';
import type { LifeVideoDocument } from '../actions/videoUpload';

export const AADHAAR = 1;
export const PAN = 2;
export const APPLICATION = 3;

const labels: Record<string, string> = {
  [AADHAAR]: 'Aadhar No.',
  [PAN]: 'PAN Card',
  [APPLICATION]: 'Application No.',
};
export const documentLabel = (type: unknown) => labels[String(type)] ?? '';

/** Names the customer by his document. */
export const DocumentName = ({ type, number }: { type: unknown; number?: string | null }) => (
  <ZVText>
    {documentLabel(type)} : <ZVText fontType="bold">{number}</ZVText>
  </ZVText>
);

/**
 * The document that the customer is filmed for: the one that was found last, or what the screen before hands on. It is
 * taken when a screen opens, since another search may follow on top of it.
 */
export function useDocument() {
  const given = useRoute().params as { document?: LifeVideoDocument } | undefined;
  const { document_type, document_number, document_UUID } = useAppSelector(({ app }) => app.life);
  return useState(() => given?.document ?? { document_type, document_number, document_UUID })[0];
}
