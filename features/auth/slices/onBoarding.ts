import { type Change, tableReducer } from '../../../store/reducer';

/**
 * The sign-in service's answer that identifies a partner. It carries his token before a session exists.
 */
export type RegistrationRecord = {
  status?: string;
  token?: string;
  /** Absent or null for an account known by its mobile number only. */
  email?: string | null;
  is_active?: boolean;
  registered?: boolean;
  first_name?: string;
  middle_name?: string | null;
  last_name?: string | null;
  mobile?: string;
  Error_Code?: unknown;
  message?: unknown;
};

export type QuestionnaireQuestion = {
  id: number | string;
  question_name: string;
  /** 1 radio buttons, 2 dropdown, 3 number on a slider, 4 check boxes, 5 free text. */
  question_type: number;
  is_mandatory?: boolean;
  /** The questions that each choice opens, by the choice's text; for a slider its ends, as `range`. */
  choices?: Record<string, unknown> | null;
};

type OnBoardingState = {
  type: string | null;
  regData: RegistrationRecord | null;
  isRequesting: boolean;
  /** The refusal of the last referral or WhatsApp check. */
  message: string;
  whatUpStatus: unknown;
  verifiedOtpData: RegistrationRecord | null;
  verifiedOtpWhatsUp: unknown;
  temUser: unknown;
  whatUpOtpMessage: string | null;
  /** The temporary sign-in of a forgotten password. It is never stored on the phone. */
  tempData: { token?: string } | null;
  /** Who referred the partner. */
  referralCodeMessage: { first_name?: string; last_name?: string } | null;
  questionnair: QuestionnaireQuestion[] | null;
};

const initial: OnBoardingState = {
  type: null,
  regData: null,
  isRequesting: false,
  message: '',
  whatUpStatus: null,
  verifiedOtpData: null,
  verifiedOtpWhatsUp: null,
  temUser: null,
  whatUpOtpMessage: null,
  tempData: null,
  referralCodeMessage: null,
  questionnair: null,
};

const busy: Change<OnBoardingState> = { isRequesting: true };
const idle: Change<OnBoardingState> = { isRequesting: false };
/** Another partner may be the next to identify himself. */
const busyAnew: Change<OnBoardingState> = { regData: null, isRequesting: true };
const failed: Change<OnBoardingState> = (_, { message }) => ({ message, isRequesting: false });
/** Ends a request and keeps its answer in the given fields. */
const keep =
  (...fields: (keyof OnBoardingState)[]): Change<OnBoardingState> =>
  (_, payload = null) => ({
    ...Object.fromEntries(fields.map((field) => [field, payload])),
    isRequesting: false,
  });

export const OnBoardingReducer = tableReducer<OnBoardingState>(
  initial,
  {
    MOBILE_REGISTRATION_PROCESS: busyAnew,
    RESEND_OTP_PROCESS: busyAnew,
    VERIFY_OTP_PROCESS: busyAnew,
    USER_TEMP_PROFILE_PROCESS: busyAnew,
    USER_TEMP_DATA_PROCESS: busyAnew,
    REQUEST_OTHER_PROCESS: busyAnew,
    TEMP_LOGIN_PROCESS: busyAnew,
    FORGOT_PASS_OTP_PROCESS: busyAnew,
    // A signed-in partner asks for these: his record must last.
    WHATSUP_NUMBER_STATUS_PROCESS: busy,
    WHATSUP_NUMBER_PROCESS: busy,
    VERIFY_OTP_WHATSUP_PROCESS: busy,
    ADD_WHATSUP_PROCESS: busy,
    USER_SYNC_PROCESS: busy,
    FORGOT_PASSWORD_PROCESS: busy,
    VERIFY_REFERRAL_CODE_PROCESS: { isRequesting: true, message: '', referralCodeMessage: null },
    QUESTIONNAIR_PROCESS: { isRequesting: true, questionnair: null },

    MOBILE_REGISTRATION_SUCCESS: keep('regData'),
    REGISTER_MOBILE_OTP_SEND: keep('regData'),
    USER_TEMP_DATA_SUCCESS: keep('regData'),
    USER_SYNC_SUCCESS: keep('regData'),
    VERIFY_OTP_SUCCESS: keep('regData', 'verifiedOtpData'),
    REQUEST_OTHER_LOGIN: { regData: null, verifiedOtpData: null, isRequesting: false },
    WHATSUP_NUMBER_SUCCESS: keep('whatUpOtpMessage'),
    WHATSUP_NUMBER_RESEND: keep('whatUpOtpMessage'),
    WHATSUP_NUMBER_STATUS_SUCCESS: keep('whatUpStatus'),
    VERIFY_OTP_WHATSUP_SUCCESS: keep('verifiedOtpWhatsUp'),
    USER_TEMP_PROFILE_SUCCESS: keep('temUser'),
    VERIFY_REFERRAL_CODE_SUCCESS: keep('referralCodeMessage'),
    TEMP_LOGIN_SUCCESS: keep('tempData'),
    GET_QUESTIONNAIR: keep('questionnair'),
    SUBMIT_QUESTIONNAIR: { questionnair: null, isRequesting: false },

    RESEND_OTP_SUCCESS: idle,
    ADD_WHATSUP_SUCCESS: idle,
    FORGOT_PASS_OTP_SUCCESS: idle,
    FORGOT_PASSWORD_RESET: { tempData: null, isRequesting: false },

    ONBOARDING_RESET: idle,
    USER_TEMP_DATA_FAILED: idle,
    TEMP_LOGIN_FAILED: { tempData: null, isRequesting: false },
    FORGOT_PASS_OTP_FAILED: { tempData: null, isRequesting: false },
    MOBILE_REGISTRATION_FAIL: failed,
    VERIFY_OTP_WHATSUP_FAIL: failed,
    ADD_WHATSUP_FAIL: failed,
    VERIFY_REFERRAL_CODE_FAIL: failed,
  },
  { TEMP_LOGIN_RESET: { tempData: null } },
);

export const resetOnBoarding = () => ({ type: 'ONBOARDING_RESET' });
/** Forgets the temporary sign-in of a forgotten password that was never set anew. */
export const clearTempLogin = () => ({ type: 'TEMP_LOGIN_RESET' });
