import { tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isLoading: false,
  photoProgress: 0,
};

export const profileReducer = tableReducer(initial, {
  PROFILE_FAILED: { isLoading: false, photoProgress: 0 },
});
