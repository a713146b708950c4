import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
};

export const renewalReducer = tableReducer(initial, { RENEWAL_FAILED: { loading: false } });
