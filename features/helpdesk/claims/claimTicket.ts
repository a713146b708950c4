import type { PickedFile } from '../../../platform/pickers';
import type { MotorPolicyRecord } from '../../transactions/slices/rows';
import { TicketQueue } from '../actions/tickets';

export type ClaimIssueType = { name: string; value: string };

export const OPERATIONAL: ClaimIssueType = { name: 'Operational Issues', value: '1' };
export const TECHNICAL: ClaimIssueType = { name: 'Technical Issues', value: '2' };

/** The service counts the matters of both types in one row. */
const numbered = (first: number, names: string[]): ClaimIssueType[] =>
  names.map((name, index) => ({ name, value: String(first + index) }));

const operational = numbered(1, [
  'Pending for 64VB confirmation',
  'Pending for claim intimation',
  'Pending for survey deputation',
  'Pending for survey completion',
  'Pending for work approval/cashless approval',
  'Pending for DO ',
  'Pending for payment ',
]);
const technical = numbered(8, [
  'Dispute in assessment(work approval) Motor',
  'Dispute in DO',
  'Dispute in payment',
  'Short payment',
  'Dispute in mode of settlement',
  'Claim under investigation',
  'Partial claim denied',
  'Entire claim denied',
  'Cashless claim denied',
  'Other my reason is not listed',
]);

export const subTypesOf = (type?: ClaimIssueType) =>
  type?.value === OPERATIONAL.value ? operational : technical;

/** The photos by the names under which they go out. */
export const PHOTOS = ['files1', 'file2', 'file3'];

export type ClaimIssue = { type?: ClaimIssueType; subType?: ClaimIssueType; description: string };

/** What goes out, in this order. */
export function claimTicketBody(
  { policy_number, lob }: Partial<MotorPolicyRecord>,
  { type, subType, description }: ClaimIssue,
  partner_code: string | undefined,
  files: Record<string, PickedFile | undefined>,
) {
  return {
    title: policy_number,
    description,
    product: lob,
    queue: TicketQueue.CLAIMS,
    partner_code,
    claims_issue_type: type?.value,
    policy_number,
    claims_sub_issue_type: subType?.value,
    ...Object.fromEntries(PHOTOS.filter((name) => files[name]).map((name) => [name, files[name]])),
  };
}
