import { request } from '../../../api/request';
import {
  autotransactionsApiRouter,
  encodeUrlValue,
  trivonaApiRouter,
  trivonatransactionsApiRouter,
  trivonaUAtApiRouter,
  zvLoanApiRouter,
} from '../../../api/router';
import type {
  AutoLoanPage,
  CardLeadPage,
  CountedPage,
  HealthOrderPage,
  HealthPlanSummary,
  LifeOrder,
  LifePlanSummary,
  LoanLead,
} from '../slices/rows';

const LOADING = 'TRANSACTION_LOADING';

export type HealthOrderQuery = {
  plan_name?: string;
  /** Two days, YYYY-MM-DD, or "all_time". */
  date?: string;
  coverage?: string;
  customer_name?: string;
  age?: string;
  members?: string;
  page?: number;
};

export const getZVHealthTransaction = (query: HealthOrderQuery = {}) =>
  request({
    start: LOADING,
    call: () =>
      trivonatransactionsApiRouter<HealthOrderPage>(
        'getZVHealthTransaction',
        {},
        { plan_name: '', date: '', coverage: '', customer_name: '', age: '', members: '', page: 1, ...query },
      ),
    success: 'GET_ZVHEALTH_TRANSACTION_SUCCESS',
  });

/** How many health plans of our own the partner has sold, and for how much. */
export const getCardsDetails = () =>
  request({
    call: () => trivonatransactionsApiRouter<HealthPlanSummary[]>('getCardsDetails'),
    success: 'GET_ZVHEALTH_CARDS_SUCCESS',
    nullMeans: [],
    isBackground: true,
  });

export type LifeOrderQuery = {
  plan_name?: string;
  /** Two days, DD/MM/YYYY. */
  date?: string;
  customer_name?: string;
  customer_mobile_no?: string;
  policy_number?: string;
  status?: string;
  page?: number;
};

/** The list of life orders, sold or not, takes only what is asked for into its query. */
export function lifeOrderParams({ page = 1, ...query }: LifeOrderQuery) {
  const asked = {
    plan_name: query.plan_name,
    date_range: query.date,
    customer_name: query.customer_name,
    customer_mobile_no: query.customer_mobile_no,
    policy_no: query.policy_number,
    status: query.status,
  };
  const endpoint = Object.entries(asked)
    .filter(([, value]) => value)
    .map(([key, value]) => `&${key}=${encodeUrlValue(String(value))}`)
    .join('');
  return { endpoint, page };
}

export const getZVLifeTransaction = (query: LifeOrderQuery = {}) =>
  request({
    start: LOADING,
    call: () =>
      trivonaUAtApiRouter<CountedPage<LifeOrder>>('getZVLifeTransaction', {}, lifeOrderParams(query)),
    success: 'GET_ZVLIFE_TRANSACTION_SUCCESS',
  });

export const getLifeCardsDetails = () =>
  request({
    call: () =>
      trivonaUAtApiRouter<LifePlanSummary>('getLifeCardsDetails', {}, { startDate: '', endDate: '' }),
    success: 'GET_ZVLIFE_CARDS_SUCCESS',
    isBackground: true,
  });

/** The dates as the service writes them: DD/MM/YYYY for cards, MM/DD/YYYY for loans. */
export type LeadQuery = { start_date?: string; end_date?: string; customer_name?: string; lead_id?: string };
const NO_LEAD_QUERY = { start_date: '', end_date: '', customer_name: '', lead_id: '' };

export type CardQuery = LeadQuery & { lender_name?: string; page_no?: number };

export const getCardTransaction = (query: CardQuery = {}) =>
  request({
    start: LOADING,
    call: () =>
      trivonaApiRouter<CardLeadPage>(
        'getCardTransaction',
        {},
        { ...NO_LEAD_QUERY, lender_name: '', page_no: 1, ...query },
      ),
    success: 'GET_CREDIT_CARD_TRANSACTION_SUCCESS',
  });

export const getLenderList = () =>
  request({
    call: () => trivonaApiRouter<string[]>('getLenderList'),
    success: 'GET_CREDIT_CARD_LENDERS_SUCCESS',
    nullMeans: [],
    isBackground: true,
  });

export type LoanQuery = LeadQuery & { selected_lender_transaction?: string; page?: number };

export const getZVLoanTransaction = (query: LoanQuery = {}) =>
  request({
    start: LOADING,
    call: () =>
      zvLoanApiRouter<CountedPage<LoanLead>>(
        'getZVLoan',
        {},
        { ...NO_LEAD_QUERY, selected_lender_transaction: '', page: 1, ...query },
      ),
    success: 'GET_ZVLOAN_TRANSACTION_SUCCESS',
  });

export const getLoanLenderList = () =>
  request({
    call: () => zvLoanApiRouter<{ selected_lender?: string[] }>('getLoanLenderList'),
    success: ({ selected_lender }) => ({ type: 'GET_LOAN_LENDERS_SUCCESS', payload: selected_lender }),
    nullMeans: { selected_lender: [] },
    isBackground: true,
  });

export type AutoLoanQuery = { partner_id?: string; lead_id?: string; page?: number; page_size?: number };

const autoLoans =
  (api: 'getAutoLoanLead' | 'getAutoLoanDisbursal', success: string) => (query: AutoLoanQuery) =>
    request({
      start: LOADING,
      call: () =>
        autotransactionsApiRouter<AutoLoanPage>(
          api,
          {},
          { partner_id: '', lead_id: '', page: 1, page_size: 10, ...query },
        ),
      success,
    });

export const getZVAutoLoanLeads = autoLoans('getAutoLoanLead', 'GET_ZVHAUTO_LEADS_SUCCESS');
export const getAutoLoanDisbursal = autoLoans('getAutoLoanDisbursal', 'GET_ZVLOAN_DISBURSAL__SUCCESS');
