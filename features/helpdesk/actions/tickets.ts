import { request } from '../../../api/request';
import { helpDeskApiRouter, zovimoApiRouter } from '../../../api/router';
import type { ApiName } from '../../../config/apiTable';

/** Where the help desk puts a ticket. */
export const TicketQueue = {
  PAYMENT_DEDUCTED: 'payment-deducted',
  PAYOUT: 'payout',
  APP_PORTAL: 'appportal',
  OTHERS: 'others',
  QUOTATION: 'quotation',
  INSPECTION: 'inspection',
  CLAIMS: 'claims',
} as const;
export type Queue = (typeof TicketQueue)[keyof typeof TicketQueue];

type Reply = { id?: number | string } | null;
type Types = [start: string, success: string, failure: string];

const post = (api: ApiName<'zovimo'>) => (form: object) => zovimoApiRouter<Reply>(api, form, {}, true);
const whole = (reply: Reply): unknown => reply;
const told = (text: string) => (reply: Reply) => ({ message: `${text}${reply?.id}` });
const toldOfFollowup = told('Your followup ticket raised successfully.Your ticket id is ');

/**
 * Sends a form as a ticket. Any good status means that the ticket stands, whatever the reply says: a form that took a
 * reply for a failure would have the partner raise it twice. So its promise is tested for `undefined` alone.
 *
 * @param keep what the slice keeps of the reply
 */
const ticket =
  ([start, success, failure]: Types, send: (form: object) => Promise<Reply>, keep = whole) =>
  (form: object) =>
    request({
      start,
      call: () => send(form),
      success: (reply) => ({ type: success, payload: { data: keep(reply) } }),
      failure: ({ reason }) => ({ type: failure, payload: { error: reason } }),
      ignoresReply: true,
    });

export const submitTicket = ticket(
  ['helpdesk:submitTicketLoading', 'helpdesk:submitTicketSuccess', 'helpdesk:submitTicketError'],
  post('createTicket'),
  told('Your ticket raised successfully.Your ticket id is '),
);

/** The partner's answer on one of his offline requests. */
export const submitTicketFollowup = ticket(
  ['SUBMIT_FOLLOWUP_TICKET_LOADING', 'SUBMIT_FOLLOWUP_TICKET_SUCCESS', 'SUBMIT_FOLLOWUP_TICKET_ERROR'],
  post('followupTickets'),
  toldOfFollowup,
);

/** The partner's answer on a ticket that waits for him. */
export const submitFollowupAdditional = ticket(
  ['SUBMIT_ADDITIONAL_LOADING', 'SUBMIT_ADDITIONAL_SUCCESS', 'SUBMIT_ADDITIONAL_ERROR'],
  post('followupAdditional'),
  toldOfFollowup,
);

export const submitEndorsementTicket = ticket(
  ['endorseLoading', 'endorseSuccess', 'endorseError'],
  post('createEndorsement'),
);

/** A matter about a self-inspection; the claims have a creator of the same name among the offline requests. */
export const submitInspection = ticket(
  ['inspectionLoading', 'inspectionSuccess', 'inspectionError'],
  post('createTickets'),
);

export const submitQuote = ticket(['quoteLoading', 'quoteSuccess', 'quoteError'], post('createTickets'));

export const submitPolicyRequest = ticket(
  ['POLICY_TICKETS_LOADING', 'POLICY_TICKETS_SUCCESS', 'POLICY_TICKETS_ERROR'],
  (form) => helpDeskApiRouter<Reply>('createTickets', form, {}, true),
);

/** The partner has been told of his new ticket. */
export const clearType = () => ({ type: 'CLEAR_TYPE' });
export const resetHelpdeskState = () => ({ type: 'helpdesk:submitTicketReset' });
