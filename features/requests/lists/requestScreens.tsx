import { getPolicyCloseRequest, getPolicyOpenRequest } from '../actions/lists';
import type { PolicyIssuanceTicket } from '../slices/records';
import { requestList } from './requestList';

const quotations = {
  isQuotation: true,
  label: 'Make Model Variant',
  valueOf: ({ product, policy_issuance_extended: extended }: PolicyIssuanceTicket) =>
    product === 1 ? extended?.policy_issuance_motor_vehicle_name : extended?.policy_issuance_cv_vehicle_name,
};

export const ShowOpenRequest = requestList({
  ...quotations,
  fetch: getPolicyOpenRequest,
  details: 'RequestDetailsOpenOffLine',
  emptyCategory: 'Open Request',
  reloadOn: 'SUBMIT_FOLLOWUP_TICKET_SUCCESS',
});

export const ShowResolveRequest = requestList({
  ...quotations,
  fetch: getPolicyCloseRequest,
  hasDownload: true,
  details: 'RequestDetailsOffLine',
  emptyCategory: 'Resolved Request',
});

const directPayments = {
  isQuotation: false,
  label: 'Ticket Number',
  valueOf: ({ ticket_id }: PolicyIssuanceTicket) => ticket_id,
};

export const ShowOpenRequestDirectPayment = requestList({
  ...directPayments,
  fetch: getPolicyOpenRequest,
  details: 'RequestDetailsOpenPolicy',
  emptyCategory: 'Open Request',
  reloadOn: 'SUBMIT_FOLLOWUP_TICKET_SUCCESS',
});

export const ShowResolveRequestDirectPayment = requestList({
  ...directPayments,
  fetch: getPolicyCloseRequest,
  hasDownload: true,
  details: 'RequestDetailsClosePolicy',
  emptyCategory: 'Closed Request',
});
