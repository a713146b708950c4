import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
  isListRequesting: false,
};

export const lifeReducer = tableReducer(
  initial,
  {},
  { LIFE_VIDEO_PROCESS_ERROR: { isRequesting: false, isListRequesting: false } },
);
