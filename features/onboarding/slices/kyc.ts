import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
};

export const KycReducer = tableReducer(initial, { UPLOAD_DOC_RESET: { isRequesting: false } });
