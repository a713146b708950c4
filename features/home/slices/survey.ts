import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  loading: false,
};

export const surveyReducer = tableReducer(initial, { SURVEY_FAILED: { loading: false } });
