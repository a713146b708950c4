import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
  isRequesting: false,
};

export const transactionsV2Reducer = tableReducer(initial, {
  CLEAR_TRANSACTION_V2: { loading: false, isRequesting: false },
});
