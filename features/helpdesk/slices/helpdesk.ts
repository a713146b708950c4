import { type Change, tableReducer } from '../../../store/reducer';

export type ClaimFigures = {
  avg_closure_time: number;
  settlement_ratio: number;
  disbursed_amount: number;
  total_settled_claims: number;
  total_claims: number;
};

/** After each of these a new ticket stands. */
export const TICKET_RAISED = [
  'helpdesk:submitTicketSuccess',
  'endorseSuccess',
  'inspectionSuccess',
  'quoteSuccess',
  'POLICY_TICKETS_SUCCESS',
] as const;

const initial = {
  type: null as string | null,
  loading: false,
  /** What came of the last ticket, or the last page of the claims. */
  data: null as unknown,
  error: null as unknown,
  claimData: {
    avg_closure_time: 0,
    settlement_ratio: 0,
    disbursed_amount: 0,
    total_settled_claims: 0,
    total_claims: 0,
  } as ClaimFigures,
  searchClaim: [] as unknown[],
};
type State = typeof initial;

const busy = { loading: true };
const idle = { loading: false };
const keep: Change<State> = (_, { data }) => ({ data, ...idle });
const fail: Change<State> = (_, { error }) => ({ error, ...idle });

export const helpdeskReducer = tableReducer<State>(
  initial,
  {
    'helpdesk:submitTicketLoading': idle,
    SUBMIT_FOLLOWUP_TICKET_LOADING: idle,
    SUBMIT_ADDITIONAL_LOADING: idle,
    ...Object.fromEntries(TICKET_RAISED.map((type) => [type, keep])),
    SUBMIT_FOLLOWUP_TICKET_SUCCESS: keep,
    SUBMIT_ADDITIONAL_SUCCESS: keep,
    'helpdesk:submitTicketError': fail,
    SUBMIT_FOLLOWUP_TICKET_ERROR: fail,
    SUBMIT_ADDITIONAL_ERROR: fail,
  },
  {
    endorseLoading: busy,
    inspectionLoading: busy,
    quoteLoading: busy,
    POLICY_TICKETS_LOADING: busy,
    endorseError: fail,
    inspectionError: fail,
    quoteError: fail,
    POLICY_TICKETS_ERROR: fail,

    getClaimLoading: busy,
    claimStatusLoading: busy,
    searchLoading: busy,
    getClaimSuccess: (_, { data }) => ({ claimData: data, ...idle }),
    claimStatusSuccess: keep,
    searchSuccess: (_, { data }) => ({
      searchClaim: Array.isArray(data?.response) ? data.response : [],
      ...idle,
    }),

    'helpdesk:submitTicketReset': initial,
    reset: initial,
    CLEAR_TYPE: { type: null },
  },
);
