import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
};

export const marketingReducer = tableReducer(initial, {
  MARKETING_COLLATERALTYPE_ERROR: { isRequesting: false },
});
