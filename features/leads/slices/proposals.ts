import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
};

export const proposalsReducer = tableReducer(initial, { PROPOSAL_LOADING_CLOSE: { loading: false } });
