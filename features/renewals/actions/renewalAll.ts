import { request } from '../../../api/request';
import { zovimoV1ApiRouter } from '../../../api/router';
import type { RenewalBarCounts } from '../slices/renewalAll';

/** Dates are YYYY-MM-DD. */
type RenewalQuery = {
  policyNo?: string;
  customerName?: string;
  startDate?: string;
  endDate?: string;
  status?: string;
  isDue?: boolean;
  countOnly?: boolean;
};

const getRenewals = <Reply>(query: RenewalQuery) =>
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

/** The counts behind the bar graph of the home tab. */
export const getBarGraphData = ({ countOnly = true, ...query }: RenewalQuery = {}) =>
  request({
    start: 'RENEWAL_ALL_PROCESS',
    call: () => getRenewals<RenewalBarCounts>({ ...query, countOnly }),
    success: 'BARGRAPH_SUCCESS',
    failure: () => ({ type: 'RENEWAL_ALL_FAILED' }),
    isBackground: true,
  });
