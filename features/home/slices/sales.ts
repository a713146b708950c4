import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
};

export const salesReducer = tableReducer(initial, {});
