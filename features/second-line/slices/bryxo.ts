import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
  register: null as { token?: string } | null,
};

export const bxReducer = tableReducer(initial, {});
