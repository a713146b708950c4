import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
};

export const advisorReducer = tableReducer(initial, { CALL_CONNECT_FAILD: { isRequesting: false } });
