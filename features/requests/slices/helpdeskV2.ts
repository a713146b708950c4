import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
  isRequesting: false,
  cvRaiseRequestPrefill: null,
};

export const helpdeskV2Reducer = tableReducer(initial, {
  HELPDESKV2_FAILED: { loading: false, isRequesting: false, cvRaiseRequestPrefill: null },
});
