import dayjs from 'dayjs';

import { request } from '../../../api/request';
import {
  CrossSalesApiRouter,
  transactionsApiRouter,
  trivonaApiRouter,
  zovimoApiRouter,
} from '../../../api/router';
import type {
  CrossSalesCount,
  CrossSellPage,
  CustomerPage,
  ProposalCount,
  RenewalCount,
  TransactionCount,
} from '../slices/customers';

/** The days as YYYY-MM-DD; without them the last 60 are asked for. */
export type CustomerQuery = {
  executive_code?: string;
  page_number?: number;
  per_page?: number;
  start_date?: string;
  end_date?: string;
  filter_search?: string;
  search_term?: string;
  business_potential?: boolean;
  product_search?: number | string;
};

export const getCustomerTransaction = (query: CustomerQuery) => {
  const asked = {
    executive_code: '',
    page_number: 1,
    per_page: 10,
    start_date: dayjs().subtract(60, 'day').format('YYYY-MM-DD'),
    end_date: dayjs().format('YYYY-MM-DD'),
    filter_search: 'default',
    search_term: '',
    business_potential: false,
    product_search: '',
    ...query,
  };
  return request({
    start: 'CUSTOMER_LOADING',
    call: () => CrossSalesApiRouter<CustomerPage>('getBusinessTransaction', {}, asked),
    success: asked.business_potential
      ? 'GET_BUSINESS_TRANSACTION_SUCCESS'
      : 'GET_CUSTOMER_TRANSACTION_SUCCESS',
  });
};

export const getCrossSellData = (
  executive_code: string | undefined,
  page_number = 1,
  { isBackground = false } = {},
) =>
  request({
    start: 'GET_CROSS_SELL_DATA_PROCESS',
    call: () =>
      CrossSalesApiRouter<CrossSellPage>(
        'getCrossSellTransaction',
        {},
        { executive_code, page_number, page_count: 50 },
      ),
    success: 'GET_CROSS_SELL_DATA_SUCCESS',
    isBackground,
  });

/** A figure for a tile: the tab asks for several at once, and each that is missing stays blank. */
const count = <Reply>(call: () => Promise<Reply>, success: string) =>
  request({ call, success, isBackground: true, nullMeans: {} as Reply });

/** YYYY-MM-DD. */
type Period = { start_date?: string; end_date?: string };

export const getProposalCount = () =>
  count(() => trivonaApiRouter<ProposalCount>('getProposalTransaction'), 'GET_PROPOSAL_COUNT_SUCCESS');

export const getRenewalCount = (executive_code: string | undefined) =>
  count(
    () => transactionsApiRouter<RenewalCount>('getProposalPendingRenewals', {}, { executive_code }),
    'GET_RENEWAL_COUNT_SUCCESS',
  );

export const getCrossSalesCount = ({
  executive_code = '',
  start_date = '',
  end_date = '',
}: Period & { executive_code?: string }) =>
  count(
    () => CrossSalesApiRouter<CrossSalesCount>('getSalesCount', {}, { executive_code, start_date, end_date }),
    'GET_CROSS_SALES_COUNT_SUCCESS',
  );

export const getTransactionCount = ({
  partner_code = '',
  start_date = '',
  end_date = '',
}: Period & { partner_code?: string }) =>
  count(
    () => zovimoApiRouter<TransactionCount>('transactionCount', { partner_code, start_date, end_date }),
    'GET_TRANSACTION_COUNT_SUCCESS',
  );

/** Two more figures of sold business, which no screen shows yet. */
export const getAllTransactionCount = ({ start_date = '', end_date = '' }: Period) =>
  count(
    () => trivonaApiRouter('getProposalCount', {}, { start_date, end_date }),
    'GET_ALL_TRANSACTION_COUNT_SUCCESS',
  );

export const getAllZVTransactionCount = ({ start_date = '', end_date = '' }: Period) =>
  count(
    () => trivonaApiRouter('getZVTransactionCount', {}, { start_date, end_date }),
    'GET_TRANSACTION_ZV_COUNT_SUCCESS',
  );
