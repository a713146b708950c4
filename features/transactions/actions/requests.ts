/*
 * Builds the thunks that ask three services for the request lists of a partner. Each creator hands
 * request a type that begins the call, a function that makes it, and a type that carries the reply
 * to the store. Nothing is sent until the thunk is dispatched, because the router call sits inside
 * that function.
 */
import { request } from '../../../api/request';
import { lifeApiRouter, transactionsApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import type { PolicyIssuanceTicketPage } from '../../requests/slices/records';
import type { CkycCase, CountedPage, HelpdeskTicket, NextPage, RecoveryCase } from '../slices/rows';

export const getCkycMotor = ({ executive_code, page }: { executive_code?: string; page: number }) =>
  request({
    start: 'GET_CKYC_MOTOR_PENDING',
    call: () => lifeApiRouter<NextPage<CkycCase>>('ckycMotor', {}, { executive_code, page }),
    success: 'GET_CKYC_MOTOR_SUCCESS',
  });

/** Policies whose no-claim bonus or previous policy was stated wrongly; the days as YYYY-MM-DD. */
export const getPypList = ({
  executive_code,
  dateStart,
  dateEnd,
}: {
  executive_code?: string | number;
  dateStart: string;
  dateEnd: string;
}) =>
  request({
    start: 'GET_PYP_PENDING',
    // The partner is sent as executive_id here, not executive_code, and the days go out under
    // mixed-case keys, so these names are part of the request and can't be tidied freely.
    call: () =>
      zovimoV1ApiRouter<RecoveryCase[]>(
        'pypList',
        {},
        { executive_id: executive_code, start_Date: dateStart, end_Date: dateEnd },
      ),
    success: 'GET_PYP_SUCCESS',
    nullMeans: [],
  });

/** Mind the names: this one asks for the tickets that are done with. */
export const getOpenRequest = (page: number) =>
  request({
    start: 'GET_OPEN_REQUEST_PENDING',
    call: () => transactionsApiRouter<CountedPage<HelpdeskTicket>>('getOpenRequestList', {}, { page }),
    success: 'GET_OPEN_REQUEST_SUCCESS',
  });

/** And this one for those that are still open. */
export const getResolvedRequest = (page: number) =>
  request({
    start: 'GET_RESOLVED_REQUEST_PENDING',
    call: () => transactionsApiRouter<CountedPage<HelpdeskTicket>>('getResolvedRequestList', {}, { page }),
    success: 'GET_RESOLVED_REQUEST_SUCCESS',
  });

/**
 * Its reply is typed by the requests feature, so a change to that page type reaches this list too.
 */
export const getTransactionPolicyOpenRequest = (page: number) =>
  request({
    start: 'GET_POLICY_OPEN_PENDING',
    call: () => transactionsApiRouter<PolicyIssuanceTicketPage>('getPolicyOpenList', {}, { page }),
    success: 'GET_POLICY_OPEN_SUCCESS',
  });
