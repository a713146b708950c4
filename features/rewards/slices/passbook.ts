import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
};

export const passbookReducer = tableReducer(initial, {}, { RESET_PASSBOOK: () => initial });
