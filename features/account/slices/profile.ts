import { tableReducer } from '../../../store/reducer';
import type { ProfileUser } from '../../auth/slices/user';

export type BankRecord = {
  ac_name?: string;
  ac_number?: string;
  ac_bank_name?: string;
  ac_bank_branch?: string;
  ac_ifsc_code?: string;
  pan_number?: string;
};
export type CityEntry = { id: number; city: string };
export type PincodeEntry = { pincode: string };

export const SHOW_LOADING = 'profile:showLoading';
export const HIDE_LOADING = 'profile:hideLoading';
export const GET_USER_DETAIL = 'user';
export const BANK_DETAIL = 'bank';
export const USER_PHOTO = 'photo';
export const BRYXO = 'bryxo';
export const PLOYALTY = 'loyalty';
export const SEND_DOCS_TO_BX_SERVER = 'docs';

type ProfileState = {
  type: string | null;
  isLoading: boolean;
  user: { data?: ProfileUser };
  bank: { data?: BankRecord };
  bryx: { data?: unknown };
  photo: object;
  total_net_permium: number;
  /** "NA" for none. */
  final_club: string;
  cityList: CityEntry[] | null;
  pincodeList: PincodeEntry[] | null;
  /** The part of a photo that has been sent: 0 at first, then a text from "0.00" to "1.00". */
  photoProgress: number | string;
};

const initial: ProfileState = {
  type: null,
  isLoading: false,
  user: {},
  bank: {},
  bryx: {},
  photo: {},
  total_net_permium: 0,
  final_club: 'NA',
  cityList: null,
  pincodeList: null,
  photoProgress: 0,
};

export const profileReducer = tableReducer<ProfileState>(
  initial,
  {
    [GET_USER_DETAIL]: (_, user) => ({ user }),
    [USER_PHOTO]: ({ user }, userprofile) => ({ user: { ...user, data: { ...user.data, userprofile } } }),
    GET_BANK_DETAIL_PROCESS: {},
    GET_BANK_DETAIL_SUCCESS: {},
    GET_BANK_DETAIL_SUCCESS_FOR_TRIVONA_VALIDATION: {},
    PROFILE_PROCESS: {},
    PROFILE_PHOTO_PROCESS: { photoProgress: 0 },
    PHOTO_PROGRESS: (_, photoProgress) => ({ photoProgress }),
    CITY_PROCESS: {},
    CITY_SUCCESS: (_, cityList) => ({ cityList }),
    PINCODE_PROCESS: {},
    PINCODE_SUCCESS: (_, pincodeList) => ({ pincodeList }),
    PROFILE_FAILED: { isLoading: false, photoProgress: 0 },
  },
  {
    [SHOW_LOADING]: { isLoading: true },
    [HIDE_LOADING]: { isLoading: false },
    [BANK_DETAIL]: (_, bank) => ({ bank }),
    [BRYXO]: (_, bryx) => ({ bryx }),
    [PLOYALTY]: (_, { data }) =>
      data ? { total_net_permium: data.total_net_permium, final_club: data.final_club } : {},
  },
);

export const showProfileLoading = () => ({ type: SHOW_LOADING, payload: { isLoading: true } });
export const hideProfileLoading = () => ({ type: HIDE_LOADING, payload: { isLoading: false } });

/** Payouts can reach the partner. An uncertified one needs this to use the app. */
export const hasBankDetails = (bank: BankRecord | undefined) =>
  !!(bank?.pan_number && bank.ac_number && bank.ac_ifsc_code);
