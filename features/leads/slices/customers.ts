import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
};

export const customerReducer = tableReducer(initial, { CUSTOMER_LOADING_CLOSE: { loading: false } });
