import { tableReducer } from '../../../store/reducer';
import { HIDE_LOADING, SHOW_LOADING } from './profile';

type Address = { address_line1?: string; pincode?: string; city?: { city?: string } | null };

/** The partner as the account service knows him. */
export type AmsProfile = {
  first_name?: string;
  last_name?: string;
  full_name?: string;
  dob?: string | null;
  /** 1 male, 2 female. */
  gender?: number | string | null;
  /** 1 unmarried, 2 married. */
  marital_status?: number | string | null;
  date_of_anniversary?: string | null;
  /** 1 English, 2 Hindi. */
  preferred_lang_spoken?: number | null;
  email?: string;
  mobile?: string;
  whatsapp_number?: string | null;
  whatsapp_notification_enabled?: boolean;
  pan_number?: string;
  aadhaar_number?: string;
  bank_account_number?: string;
  ifsc_code?: string;
  agency_name?: string | null;
  occupation_type?: number | null;
  insurance_business?: number | null;
  gstin_number?: string | null;
  gstin_address?: Address | null;
  primary_address?: Address | null;
  secondary_address?: Address | null;
  /** Instant payout is switched on. */
  instant_payout_status?: boolean;
  /** Instant payout is offered to him. */
  instapay_option?: boolean;
  designation?: string | null;
  registration_date?: string | null;
  is_active?: boolean;
  gi_pos_status?: boolean | string | number | null;
};
export type Meeting = { id?: number | string };

export const GET_USER_AMS_DETAIL = 'userProfile';
export const CREATE_HEALTH_INSTANCE_MEETING = 'healthMeeting';
export const CREATE_LIFE_INSTANCE_MEETING = 'lifeMeeting';

type AmsState = {
  type: string | null;
  isLoading: boolean;
  userProfile: { data?: AmsProfile };
  healthMeeting: { data?: Meeting };
  lifeMeeting: { data?: Meeting };
};

const initial: AmsState = {
  type: null,
  isLoading: false,
  userProfile: {},
  healthMeeting: {},
  lifeMeeting: {},
};

export const amsProfileReducer = tableReducer<AmsState>(
  initial,
  {
    [SHOW_LOADING]: { isLoading: true },
    [HIDE_LOADING]: { isLoading: false },
    [GET_USER_AMS_DETAIL]: (_, userProfile) => ({ userProfile, isLoading: false }),
    AMS_PROCESS: {},
  },
  {
    [CREATE_HEALTH_INSTANCE_MEETING]: (_, healthMeeting) => ({ healthMeeting, isLoading: false }),
    [CREATE_LIFE_INSTANCE_MEETING]: (_, lifeMeeting) => ({ lifeMeeting }),
    // The profile that is read after it may not come.
    INSTAPAY_UPDATED: ({ userProfile }, { instant_payout_status }) => ({
      userProfile: { data: { ...userProfile.data, instant_payout_status } },
    }),
  },
);

/** These also raise and lower the profile's flag. */
export const showAmsLoading = () => ({ type: SHOW_LOADING, payload: { isLoading: true } });
export const hideAmsLoading = () => ({ type: HIDE_LOADING, payload: { isLoading: false } });
