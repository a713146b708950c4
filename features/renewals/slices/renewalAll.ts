import { tableReducer } from '../../../store/reducer';

type Product = '2w' | '4w' | 'cv' | 'health' | 'zv_health';

/** How many renewals are pending and done, in all and by product. */
export type RenewalBarCounts = { all_renewal_pending_count?: number; all_renewal_done_count?: number } & {
  [count in `${Product}_${'pending' | 'done'}_renewal_count`]?: number;
};

/** A renewal as the list of all products tells of it. */
export type AllRenewalRow = {
  id?: number;
  full_name?: string;
  policy_number?: string;
  product?: string;
  premium_amount?: number | string;
  due_date?: string;
  status?: string;
};
export type AllRenewalsReply = { renewal_data?: AllRenewalRow[] | null };

type RenewalAllState = {
  type: string | null;
  bargraph: RenewalBarCounts | null;
  allRenewal: AllRenewalRow[] | null;
};

const initial: RenewalAllState = { type: null, bargraph: null, allRenewal: null };

export const renewalAllReducer = tableReducer<RenewalAllState>(initial, {
  RENEWAL_ALL_PROCESS: {},
  RENEWAL_ALL_SUCCESS: (_, { renewal_data }) => ({ allRenewal: renewal_data }),
  BARGRAPH_SUCCESS: (_, { renewal_data, ...bargraph }) => ({ bargraph }),
  RENEWAL_ALL_FAILED: { bargraph: null, allRenewal: null },
});
