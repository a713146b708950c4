import { tableReducer } from '../../../store/reducer';

/** A document of type 4 is the pay-in slip. */
export type BXDocument = { type?: number; url?: string };
export type BXKycDetail = {
  email?: string | null;
  mobile?: string | null;
  pan_number?: string | null;
  aadhaar_number?: string | null;
  is_email_verified?: boolean | null;
  is_mobile_verified?: boolean | null;
  is_pan_verified?: boolean | null;
  is_aadhaar_verified?: boolean | null;
  is_photo_verified?: boolean | null;
  documents?: BXDocument[];
};
export type BXTransaction = {
  id?: number;
  /** 0 pending, 1 success, 2 failed, 3 disputed. */
  status?: number;
  /** Rupees; above 0 for money paid in. */
  amount?: number;
  txn_date?: string;
};
export type BXTransactionPage = { current?: number; next?: string | null; results?: BXTransaction[] };
export type BXFloatBalance = { balance?: number };
export type BXRegistration = { token?: string };
export type BXLogin = { token?: string; user?: unknown };

/** Each field holds the last reply of one call; those that the app only keeps are plain records. */
type BryxoState = {
  register: BXRegistration;
  login: BXLogin;
  otp: object;
  email: object;
  generate: object;
  updatekyc: object;
  getkyc?: BXKycDetail;
  transactions: BXTransactionPage | null;
  float: BXFloatBalance;
  recentTransaction: unknown;
  isLoading?: boolean;
  kyc: object;
  docs: object;
  screen: string;
};

const initial: BryxoState = {
  register: {},
  login: {},
  otp: {},
  email: {},
  generate: {},
  updatekyc: {},
  transactions: null,
  float: {},
  recentTransaction: null,
  kyc: {},
  docs: {},
  screen: '',
};

/** The payload names the field that it fills. */
const fill = (_: BryxoState, fields: Partial<BryxoState>) => fields;

export const bxReducer = tableReducer<BryxoState>(
  initial,
  {},
  {
    'bryxo:showLoading': fill,
    'bryxo:hideLoading': fill,
    registerr: fill,
    login: fill,
    'bryxo:forgetLogin': fill,
    otp: fill,
    email: fill,
    generate: fill,
    getkyc: fill,
    updatekyc: fill,
    transactions: fill,
    float: fill,
    recentBXTransaction: fill,
  },
);
