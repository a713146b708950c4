import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
  message: '',
};

export const onKycReducer = tableReducer(initial, { KYC_RESET: { isRequesting: false, message: '' } });
