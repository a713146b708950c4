import { tableReducer } from '../../../store/reducer';

export type RegistrationRecord = { email?: string | null; token?: string; is_active?: boolean };

const initial = {
  type: null as string | null,
  isRequesting: false,
  regData: null as RegistrationRecord | null,
  questionnair: null as unknown,
};

export const OnBoardingReducer = tableReducer(initial, { ONBOARDING_RESET: { isRequesting: false } });
