import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
  message: '',
  is_update: false,
};

export const orderReducer = tableReducer(initial, {
  UPDATE_ORDER_FAIL: { isRequesting: false, message: '' },
  VERSION_UPDATE_SUCCESS: (_, is_update: boolean) => ({ is_update, isRequesting: false }),
  VERSION_UPDATE_PROCESS: { isRequesting: true },
});
