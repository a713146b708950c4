import type { PickedFile } from '../../../platform/pickers';

/** The slot of the one document that an answer brings. */
export const DOCUMENT = 'documents[0]';

/** What goes out, in this order; an empty comment stays behind. */
export const ticketReplyBody = (id: number, document: PickedFile | undefined, comment: string) => ({
  id,
  [DOCUMENT]: document,
  comment: comment || undefined,
});
