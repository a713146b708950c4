import { type Change, tableReducer } from '../../../store/reducer';

export type CustomerRow = {
  id?: number;
  firstname?: string;
  lastname?: string;
  mobileno?: string;
  active_products?: string[];
  recommended_products?: string[];
  /** By product; the parts of a product's key are joined by ":_:". */
  policy_summary?: Record<string, { policy_data?: unknown[]; renewal_data?: unknown[] }>;
  latest_transaction?: string | null;
};
export type CrossSellRow = {
  id?: number;
  customer_name?: string;
  customer_mobile?: string;
  customer_email?: string;
  cross_sell_type?: string;
};

type Page<Row> = { data?: Row[]; current_page?: number; total_pages?: number };
export type CustomerPage = Page<CustomerRow>;
export type CrossSellPage = Page<CrossSellRow> & { data_count?: number };

export type ProposalCount = { Total?: number };
export type RenewalCount = { response?: { data_30_days?: number } };
export type CrossSalesCount = { customer_count?: number; bp_count?: number };
export type TransactionCount = { total_transactions?: number; total_proposals?: number };

type CustomersState = {
  type: string | null;
  loading: boolean;
  customerDetails: CustomerPage | null;
  businessDetails: CustomerPage | null;
  crossSelldata: CrossSellPage | null;
  proposalCount: ProposalCount | null;
  renewalCount: RenewalCount | null;
  crossSalesCount: CrossSalesCount | null;
  transactionCount: TransactionCount | null;
  allTransactionCount: unknown;
  allTransactionZVCount: unknown;
};

const initial: CustomersState = {
  type: null,
  loading: false,
  customerDetails: null,
  businessDetails: null,
  crossSelldata: null,
  proposalCount: null,
  renewalCount: null,
  crossSalesCount: null,
  transactionCount: null,
  allTransactionCount: null,
  allTransactionZVCount: null,
};

const keep =
  (field: keyof CustomersState): Change<CustomersState> =>
  (_, reply) => ({ [field]: reply, loading: false });

export const customerReducer = tableReducer<CustomersState>(initial, {
  CUSTOMER_LOADING: { loading: true },
  CUSTOMER_LOADING_CLOSE: { loading: false },
  GET_CUSTOMER_TRANSACTION_SUCCESS: keep('customerDetails'),
  GET_BUSINESS_TRANSACTION_SUCCESS: keep('businessDetails'),
  GET_CROSS_SELL_DATA_PROCESS: {},
  GET_CROSS_SELL_DATA_SUCCESS: keep('crossSelldata'),
  GET_PROPOSAL_COUNT_SUCCESS: keep('proposalCount'),
  GET_RENEWAL_COUNT_SUCCESS: keep('renewalCount'),
  GET_CROSS_SALES_COUNT_SUCCESS: keep('crossSalesCount'),
  GET_TRANSACTION_COUNT_SUCCESS: keep('transactionCount'),
  GET_ALL_TRANSACTION_COUNT_SUCCESS: keep('allTransactionCount'),
  GET_TRANSACTION_ZV_COUNT_SUCCESS: keep('allTransactionZVCount'),
});
