import { request } from '../../../api/request';
import { zovimoV1ApiRouter } from '../../../api/router';
import { nextDays } from '../../../utils/dates';
import type { AllRenewalsReply, RenewalBarCounts } from '../slices/renewalAll';

/** Dates are YYYY-MM-DD. */
export type AllRenewalsQuery = {
  policyNo?: string;
  customerName?: string;
  startDate?: string;
  endDate?: string;
  status?: string;
  isDue?: boolean;
  countOnly?: boolean;
};

const getRenewals = <Reply>(query: AllRenewalsQuery) =>
  zovimoV1ApiRouter<Reply>(
    'get_renewals',
    {},
    {
      policy_no: query.policyNo ?? '',
      customer_name: query.customerName ?? '',
      start_date: query.startDate ?? '',
      end_date: query.endDate ?? '',
      status: query.status ?? '',
      is_due: query.isDue ?? true,
      count_only: query.countOnly,
    },
  );

/** The renewals of all products together; unless told otherwise, those of the next 30 days. */
export const getRenewalAllData = ({ countOnly = false, ...query }: AllRenewalsQuery = {}) =>
  request({
    start: 'RENEWAL_ALL_PROCESS',
    call: () => {
      const [startDate, endDate] = nextDays(30, 'YYYY-MM-DD');
      return getRenewals<AllRenewalsReply>({ startDate, endDate, ...query, countOnly });
    },
    success: (reply) => 'renewal_data' in reply && { type: 'RENEWAL_ALL_SUCCESS', payload: reply },
    failure: () => ({ type: 'RENEWAL_ALL_FAILED' }),
  });

/** The counts behind the bar graph of the home tab. */
export const getBarGraphData = ({ countOnly = true, ...query }: AllRenewalsQuery = {}) =>
  request({
    start: 'RENEWAL_ALL_PROCESS',
    call: () => getRenewals<RenewalBarCounts>({ ...query, countOnly }),
    success: 'BARGRAPH_SUCCESS',
    failure: () => ({ type: 'RENEWAL_ALL_FAILED' }),
    isBackground: true,
  });
