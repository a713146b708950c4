import type { Check } from '../../../components/kit/validation';
import type { PickedFile } from '../../../platform/pickers';
import type { RecentProposalRecord } from '../../transactions/slices/rows';
import type { Queue } from '../actions/tickets';

export type SupportTicket = { title: string; description: string };

/** In the order in which the partner hears of them. */
export const checks: Check<SupportTicket>[] = [
  [({ title }) => !title.trim(), 'The title field is mandatory.'],
  [({ description }) => !description.trim(), 'The description field is mandatory.'],
];

/** A ticket about a proposal is named after its vehicle. */
export const titleOf = ({ vehicle, registrationno }: RecentProposalRecord) =>
  `${vehicle?.short_name ?? ''}(${registrationno || 'New Vehicle'})`;

type Sender = { email?: string | null; mobile?: string | null };

/**
 * What goes out, in this order.
 *
 * @param filesAtFault how many files there were when a check first failed; the service is told of that too
 */
export function supportTicketBody(
  queue: Queue,
  { title, description }: SupportTicket,
  { email, mobile }: Sender,
  files: Record<string, PickedFile | undefined>,
  filesAtFault?: number,
) {
  const later: [string, unknown][] = Object.entries(files);
  if (filesAtFault !== undefined) later.splice(filesAtFault, 0, ['validate', false]);
  return {
    queue,
    title,
    description,
    submitter_email: email,
    submitter_phoneno: mobile,
    product: 'ZV Partner',
    loadingLocal: false,
    ...Object.fromEntries(later),
  };
}
