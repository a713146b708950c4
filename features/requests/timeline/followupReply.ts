import type { PickedFile } from '../../../platform/pickers';
import { numberFields } from '../documents';
import type { PolicyIssuanceTicket, TicketFollowup } from '../slices/records';
import { IMAGE_TYPE_VALUE } from '../tables';

/** What the partner can answer to the last news of a request, if anything. */
export function replyAreaOf(item: PolicyIssuanceTicket, { followup_title: news = '' }: TicketFollowup) {
  const { policy_issuance_status: status, policy_issuance_sub_status: subStatus } = item;
  if (status === 6 && subStatus !== 3 && news === 'Additional Demand') return 'documents';
  if (status === 6 && subStatus === 3 && news === 'Payment Link Received') return 'payment';
  const hasQuotes = ['Quotation Received', 'Reminder Mail Send'].includes(news);
  if (status === 7 && subStatus === 2 && hasQuotes && item.insurer_preferences) return 'quotes';
  return undefined;
}

/**
 * Requests, as the lists sent them, on which the partner has had his say. He can't have it twice: a list that couldn't be
 * renewed shows the old record, while a renewed one brings another.
 */
export const answered = new WeakSet<PolicyIssuanceTicket>();

/** How one photo of an answer goes out. */
export type PhotoFields = (photo: PickedFile, place: number) => object;

export const quotationPhoto: PhotoFields = (photo, place) => ({ [`file${place}`]: photo });
export const directPaymentPhoto: PhotoFields = (document_file, place) =>
  numberFields(
    'direct_payment_documents',
    [{ document_file, document_type: IMAGE_TYPE_VALUE.OTHERS }],
    place,
  );

/** What goes out, in this order. */
export const followupReplyBody = (
  item: PolicyIssuanceTicket,
  comment: string,
  photos: PickedFile[],
  fieldsOf: PhotoFields,
): object =>
  Object.assign(
    {
      comment,
      is_partner: true,
      is_additional_demand: true,
      ticket_id: item.ticket_id,
      ticket_status: item.policy_issuance_status,
      ticket_sub_status: item.policy_issuance_sub_status,
    },
    ...photos.map(fieldsOf),
  );

/** The answer from the list of all requests, whose fields stand in another order. */
export const slotReplyBody = (
  item: PolicyIssuanceTicket,
  comment: string,
  files: Record<string, PickedFile | undefined>,
) => ({
  comment,
  ticket_status: item.policy_issuance_status,
  ticket_sub_status: item.policy_issuance_sub_status,
  is_additional_demand: true,
  is_partner: true,
  ticket_id: item.ticket_id,
  ...files,
});
