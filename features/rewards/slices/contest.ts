import { tableReducer } from '../../../store/reducer';

/** A contest with what the partner has reached in it. */
export type ContestPayoutItem = {
  id: number | string;
  banner_img?: string | null;
  contest_name?: string;
  display_value?: number | string;
  /** `display_value` is a text, no amount. */
  is_string_value?: boolean;
  description?: string;
  progress_value?: number;
  max_threshold?: number;
  thresholds?: number[];
  /** Days. */
  time_left?: number;
  contest_end_date?: string;
  /** The first row is the header. */
  table_data?: (number | string)[][];
  tnc?: string[];
};
export type ContestPayouts = { contest_payouts?: ContestPayoutItem[] };

type ContestState = {
  type: string | null;
  loading: boolean;
  contestDetails: ContestPayouts | null;
  contestDetailsPrevious: ContestPayouts | null;
};

const initial: ContestState = {
  type: null,
  loading: false,
  contestDetails: null,
  contestDetailsPrevious: null,
};

export const contestReducer = tableReducer<ContestState>(initial, {
  GET_CONTEST_PAYOUTS_PENDING: { loading: true },
  GET_CONTEST_PAYOUTS_SUCCESS: (_, contestDetails) => ({ loading: false, contestDetails }),
  GET_CONTEST_PAYOUTS_PREVIOUS_SUCCESS: (_, contestDetailsPrevious) => ({
    loading: false,
    contestDetailsPrevious,
  }),
  GET_CONTEST_PAYOUTS_FAILED: { loading: false, contestDetails: null },
});
