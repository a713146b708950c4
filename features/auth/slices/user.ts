import type { SearchListItem } from '../../../config/masterLists';
import { type Change, tableReducer } from '../../../store/reducer';

export type UserDocument = { file?: string };

/** The partner as the server describes him. Only the fields that the app reads or sends are named. */
export type ProfileUser = {
  id?: number;
  executive?: number;
  executive_code?: string;
  unique_code?: string;
  first_name?: string;
  middle_name?: string | null;
  last_name?: string | null;
  email?: string;
  mobile?: string;
  /** "0" means not certified. */
  pos_certified?: string;
  pos_life_certified?: boolean;
  is_non_insurance?: boolean;
  is_corporate?: boolean;
  token?: string;
  tp_tokens?: { bx_token?: string | null } | null;
  userprofile?: UserProfile | null;
  ams_cache_data?: {
    bank_name?: string;
    bank_branch?: string;
    user_type?: string;
    first_name?: string;
    last_name?: string;
    unique_code?: string;
    referral_code?: string;
  } | null;
  /** By kind: "pan_card", "adhar_card", "pos_agreement"… */
  user_documents?: Record<string, UserDocument | undefined> | null;
};

export type UserProfile = {
  image?: string | null;
  /** YYYY-MM-DD, as the anniversary `doa`. */
  dob?: string | null;
  /** 1 male, 2 female. */
  gender?: number | string | null;
  /** 1 unmarried, 2 married. */
  marital_status?: number | string | null;
  doa?: string | null;
  pan_number?: string;
  aadhar_number?: string;
  education?: string | null;
  occupation?: string | null;
  insurance_business?: string | null;
  gstin?: string | null;
  gstin_address?: {
    address_line1?: string;
    pin_code?: string;
    city?: number;
    city_name?: string;
  } | null;
  primary_address?: { address_line1?: string; city?: SearchListItem['id'] } | null;
  allowing_broking_products?: boolean;
  allowing_trivona_products?: boolean;
};

/** The signed-in partner: his sign-in token, and his record once it has been read. */
export type Session = { token: string; user?: ProfileUser };

export const SET_AMS_TOKEN = 'user:setAMSToken';
export const SET_TOKEN = 'user:setToken';
export const UPDATE_USER = 'user:updateUser';
export const TOKEN_LOGIN_START = 'user:TokenLoginStart';
export const TOKEN_LOGIN_ERROR = 'user:TokenLoginError';
export const TOKEN_LOGIN_SUCCESS = 'user:TokenLoginSuccess';
export const LOGIN_START = 'user:loginStart';
export const LOGIN_ERROR = 'user:loginError';
export const LOGIN_SUCCESS = 'user:loginSuccess';
export const SIGNUP_SUCCESS = 'user:signupSuccess';
export const EXECUTIVE_START = 'user:executiveStart';
export const EXECUTIVE_ERROR = 'user:executiveError';
export const EXECUTIVE_SUCCESS = 'user:executivesuccess';
export const EXECUTIVE_RESET = 'user:executiveReset';
export const TOKEN_EXP = 'TOKEN_EXP';
export const RESET = 'user:reset';
export const RESET_SUCCESS = 'user:resetsuccess';
export const FORGOT_START = 'user:forgot_password_start';
export const FORGOT_SUCCESS = 'user:forgot_password_success';
export const FORGOT_COMPLETE = 'user:forgot_password_complete';

type UserState = {
  auth: { loading: boolean; data: Session | null; type?: string };
  signup: unknown;
  tokenExp: boolean;
  executiveData: { loading: boolean; mobile: string | null };
  forgotPassword: { loading: boolean; type: string | null };
  type?: string;
};

const initial: UserState = {
  auth: { loading: false, data: null },
  signup: null,
  tokenExp: false,
  executiveData: { loading: false, mobile: null },
  forgotPassword: { loading: false, type: null },
};

/** A user record that arrives after the session ended must not bring the old partner back. */
const withUser =
  (auth: (user: ProfileUser, session: Session) => UserState['auth'], userOf: (payload: any) => ProfileUser) =>
  ({ auth: { data } }: UserState, payload: unknown) =>
    data?.token ? { auth: auth(userOf(payload), data) } : {};

const forgot =
  (loading: boolean): Change<UserState> =>
  (_, _payload, { type }) => ({
    forgotPassword: { loading, type },
  });

const reducer = tableReducer<UserState>(
  initial,
  {
    [SET_TOKEN]: ({ auth }, { token }: { token: string }) => ({
      auth: { loading: false, data: { ...auth.data, token } },
    }),
    [UPDATE_USER]: withUser(
      (user, session) => ({ loading: false, data: { ...session, user } }),
      ({ user }) => user,
    ),
    [TOKEN_LOGIN_START]: {},
    [TOKEN_LOGIN_ERROR]: { auth: { loading: false, data: null } },
    [TOKEN_LOGIN_SUCCESS]: withUser(
      (user, session) => ({ loading: false, type: TOKEN_LOGIN_SUCCESS, data: { ...session, user } }),
      ({ data }) => data,
    ),
    [LOGIN_START]: ({ auth }) => ({ auth: { ...auth, loading: true } }),
    [LOGIN_ERROR]: { auth: { loading: false, data: null } },
    [LOGIN_SUCCESS]: (_, { data }: { data: Session }) => ({ auth: { loading: false, data } }),
    [SIGNUP_SUCCESS]: (_, { data }) => ({ signup: data }),
    [EXECUTIVE_START]: ({ executiveData }) => ({ executiveData: { ...executiveData, loading: true } }),
    [EXECUTIVE_ERROR]: { executiveData: initial.executiveData },
    [EXECUTIVE_SUCCESS]: (_, { data }) => ({
      executiveData: { loading: false, mobile: data?.mobile ?? null },
    }),
    [EXECUTIVE_RESET]: { executiveData: initial.executiveData },
    [TOKEN_EXP]: { tokenExp: true },
  },
  {
    [FORGOT_START]: forgot(true),
    [FORGOT_SUCCESS]: forgot(false),
    [FORGOT_COMPLETE]: forgot(false),
  },
);

export const authReducer: typeof reducer = (state, action) =>
  action.type === RESET ? initial : reducer(state, action);

export const updateUser = (user: ProfileUser) => ({ type: UPDATE_USER, payload: { user } });
export const executiveReset = () => ({ type: EXECUTIVE_RESET });
export const resetUser = () => ({ type: RESET });
/** For a sign-in that came to nothing after its token had been taken. */
export const endSession = () => ({ type: LOGIN_ERROR });
export const tokenExp = () => ({ type: TOKEN_EXP });
/** For the service token alone. */
export const setUserToken = (token?: string) => ({ type: SET_AMS_TOKEN, payload: { token } });
/** For the service token and the sign-in token. */
export const setTokenInStore = (token?: string) => ({ type: SET_TOKEN, payload: { token } });
