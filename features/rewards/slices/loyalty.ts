import { tableReducer } from '../../../store/reducer';

/** `loyality_registration` is true once the partner has joined the programme. */
export type LoyaltyUserStatus = { loyality_registration?: boolean };
export type ScratchCardCount = { scratch_card_count?: number };

type LoyaltyState = {
  type: string | null;
  user: LoyaltyUserStatus | null;
  dashboard: unknown;
  scratchcardCount: ScratchCardCount | null;
};

const initial: LoyaltyState = { type: null, user: null, dashboard: null, scratchcardCount: null };

export const loyaltyReducer = tableReducer<LoyaltyState>(initial, {
  LOYALTY_PROCESS: {},
  LOYALTY_FAILED: {},
  LOYALTY_FETCH: (_, user) => ({ user }),
  LOYALTY_CONSENT: {},
  LOYALTY_DASHBOARD: (_, dashboard) => ({ dashboard }),
  GET_SCRATCH_CARD_COUNT: (_, scratchcardCount) => ({ scratchcardCount }),
});
