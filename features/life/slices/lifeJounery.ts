import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
  message: '',
};

export const lifeJourneyReducer = tableReducer(initial, {
  LIFE_SIMILAR_PLAN_FAIL: { isRequesting: false, message: '' },
});
