import { tableReducer } from '../../../store/reducer';

/** `loyality_registration` is true once the partner has joined the programme. */
export type LoyaltyUserStatus = { loyality_registration?: boolean };
export type ScratchCardCount = { scratch_card_count?: number };

export type LeaderboardEntry = {
  rank?: number | string;
  user_name?: string;
  monthly_earned_coins?: number;
  user_profile_image?: string | null;
  /** The signed-in partner himself. */
  is_self?: boolean;
};
export type LoyaltyDashboard = {
  redeemable_coins?: number;
  redeemable_diamonds?: number;
  tasks_overview?: { completed?: number; pending?: number; completion_percent?: number };
  leader_board?: LeaderboardEntry[];
};
export type LoyaltyTask = { name?: string; coins?: number };
export type LoyaltyTransaction = {
  product?: string;
  remarks?: string;
  coins?: number;
  diamonds?: number;
  /** "DIAMOND", or anything else for coins. */
  reward_type?: string;
  /** "CREDIT", "DEBIT" or "PROCESSING". */
  transaction_type?: string;
  /** "YYYY-MM-DD" */
  transaction_date?: string;
};
export type LoyaltyTransactionPage = {
  data?: LoyaltyTransaction[];
  current_page?: number;
  next_page?: number | string | null;
};
/** `transaction_date` is a moment, not a calendar day. */
export type LoyaltyHistoryItem = { remarks?: string; transaction_date?: string; profile_image?: string };
export type LoyaltyBannerItem = { app_image?: string };
export type LoyaltyBanners = { BEST_DEALS?: LoyaltyBannerItem[] };

export type QuizQuestion = {
  _id: string;
  question?: string;
  option_a?: string;
  option_b?: string;
  option_c?: string;
  option_d?: string;
  is_active?: boolean;
};
export type QuizAnswerReply = { answer_status?: string; message?: string };
export type SpinReward = { id: number | string; name?: string };
export type SpinSubmitReply = { redemption_url?: string | null };
/** In place of a game that is closed for now. */
export type GameClosed = { message?: string; expiry_time?: string };

export type ScratchCardItem = {
  scratch_card_unique_code: number | string;
  offer_flag?: string;
  offer_name?: string;
  image_url?: string;
  sub_title?: string;
  valid_till?: string;
  is_scratched?: boolean;
  is_redeemed?: boolean;
  redirection_url?: string;
};

type LoyaltyState = {
  type: string | null;
  user: LoyaltyUserStatus | null;
  /** The way into the loyalty store, with the partner signed in. */
  url: string | null;
  dashboard: LoyaltyDashboard | null;
  tasks: LoyaltyTask[] | null;
  transactions: LoyaltyTransactionPage | null;
  history: LoyaltyHistoryItem[] | null;
  quizQuestions: QuizQuestion[] | GameClosed | null;
  quizAnswer: QuizAnswerReply | null;
  spin: SpinReward[] | GameClosed | null;
  spinSubmit: SpinSubmitReply | null;
  carousalLoyaltyData: LoyaltyBanners | null;
  scratchCards: { data?: ScratchCardItem[] } | null;
  scratchcardCount: ScratchCardCount | null;
};

const initial: LoyaltyState = {
  type: null,
  user: null,
  url: null,
  dashboard: null,
  tasks: null,
  transactions: null,
  history: null,
  quizQuestions: null,
  quizAnswer: null,
  spin: null,
  spinSubmit: null,
  carousalLoyaltyData: null,
  scratchCards: null,
  scratchcardCount: null,
};

type CardUpdate = { data: { data?: ScratchCardItem[] }; scratchCardId: number | string };

/** Puts one card's new record in the place of the old one; a card that is gone leaves the list. */
function replaceCard({ scratchCards }: LoyaltyState, { data: reply, scratchCardId }: CardUpdate) {
  if (!Array.isArray(scratchCards?.data)) return {};
  const found = Array.isArray(reply.data)
    ? reply.data.filter((card) => card?.scratch_card_unique_code === scratchCardId).slice(0, 1)
    : [];
  const data = scratchCards.data.flatMap((card) =>
    String(card.scratch_card_unique_code) === String(scratchCardId) ? found : [card],
  );
  return { scratchCards: { ...scratchCards, data } };
}

export const loyaltyReducer = tableReducer<LoyaltyState>(initial, {
  LOYALTY_PROCESS: { quizAnswer: null, spinSubmit: null },
  LOYALTY_FAILED: {},
  LOYALTY_FETCH: (_, user) => ({ user }),
  LOYALTY_URL: (_, url) => ({ url }),
  LOYALTY_CONSENT: {},
  LOYALTY_DASHBOARD: (_, dashboard) => ({ dashboard }),
  LOYALTY_TASK: (_, tasks) => ({ tasks }),
  LOYALTY_TRANSACTION: (_, transactions) => ({ transactions }),
  LOYALTY_HISTORY: (_, history) => ({ history }),
  QUIZ_QUESTIONS: (_, quizQuestions) => ({ quizQuestions }),
  QUIZ_ANSWER: (_, quizAnswer) => ({ quizAnswer }),
  SPIN: (_, spin) => ({ spin }),
  SPIN_SUBMIT: (_, spinSubmit) => ({ spinSubmit }),
  GET_CAROUSAL_LOYALTY_SUCCESS: (_, carousalLoyaltyData) => ({ carousalLoyaltyData }),
  GET_SCRATCH_CARD: (_, data) => ({ scratchCards: { data } }),
  GET_SCRATCH_CARD_UPDATE: replaceCard,
  GET_SCRATCH_CARD_COUNT: (_, scratchcardCount) => ({ scratchcardCount }),
  CONTEST_UPDATE_SCRATCH_CARD: {},
});
