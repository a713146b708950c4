import { request } from '../../../api/request';
import { zovimoApiRouter } from '../../../api/router';
import { showToast } from '../../../utils/toast';

// A request for a policy stands after any good status; the reply is a text as a rule, "Ticket 1234 created".

export const submitRaiseQuotation = (form: object) =>
  request({
    start: 'RAISE_QUOTATION_PROCESS',
    call: () => zovimoApiRouter<unknown>('createTicketsV2', form, {}, true),
    success: (reply) => {
      if (typeof reply === 'string' && /^Ticket./s.test(reply))
        showToast('success', 'Ticket Raised Successfully');
      return { type: 'RAISE_QUOTATION' };
    },
    ignoresReply: true,
  });

/** Asks for a policy that is paid directly. */
export const submitPolicyRequestV3 = (form: object) =>
  request({
    call: () => zovimoApiRouter<unknown>('createTicketsV2', form, {}, true),
    success: () => {
      showToast('success', 'Ticket created successfully');
      return { type: 'POLICY_ISSUANCE_REQUEST_SUCCESS' };
    },
    failure: () => {
      showToast('error', 'Ticket created failed');
      return { type: 'POLICY_ISSUANCE_REQUEST_FAILED' };
    },
    ignoresReply: true,
  });

export const submitInwarding = (form: object) =>
  request({
    start: 'INWARDING_PROCESS',
    call: () =>
      zovimoApiRouter<{ entry_obj_id?: number | string }>('createInwardingTicketV2', form, {}, true),
    refusal: ({ entry_obj_id }) => !entry_obj_id,
    success: 'INWARDING_SUCCESS',
  });

/** A claim, which also stands without a number; the help desk has a creator of the same name for self-inspections. */
export const submitInspection = (form: object) =>
  request({
    start: 'INSPECTION_PENDING',
    call: () => zovimoApiRouter<{ ticket_id?: number | string } | null>('createTickets', form, {}, true),
    success: (reply) => ({ type: 'SUBMIT_INSPECTION_SUCCESS', payload: reply?.ticket_id ?? '' }),
    ignoresReply: true,
  });
