import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
  contestDetails: null,
};

export const contestReducer = tableReducer(initial, {
  GET_CONTEST_PAYOUTS_FAILED: { loading: false, contestDetails: null },
});
