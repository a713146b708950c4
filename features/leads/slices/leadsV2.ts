import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
};

export const leadsV2Reducer = tableReducer(initial, { LEAD_FAILED: { loading: false } });
