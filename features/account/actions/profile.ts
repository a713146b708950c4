import { request } from '../../../api/request';
import {
  amsApiRouter,
  miravoApiRouter,
  transactionsApiRouter,
  zovimoApiRouter,
  zovimoV1ApiRouter,
} from '../../../api/router';
import { upToDate } from '../../../api/upToDate';
import type { Thunk } from '../../../store';
import { updateMessage } from '../../../store/common/plain';
import { partnerRecord, readPartner } from '../../auth/actions/user';
import { type ProfileUser, updateUser, type UserProfile } from '../../auth/slices/user';
import {
  BANK_DETAIL,
  type BankRecord,
  BRYXO,
  type CityEntry,
  GET_USER_DETAIL,
  type PincodeEntry,
  PLOYALTY,
  SEND_DOCS_TO_BX_SERVER,
  USER_PHOTO,
} from '../slices/profile';

/** Reads the partner's record anew, for the profile and for the session. */
export const GetUserDetails = ({ isBackground = false } = {}) =>
  request({
    start: 'PROFILE_PROCESS',
    call: readPartner,
    success: (data) => [{ type: GET_USER_DETAIL, payload: { data } }, updateUser(data)],
    isBackground,
  });

export const updateUserDetails = (body: Partial<ProfileUser>) =>
  request({
    start: 'PROFILE_PROCESS',
    call: () => partnerRecord.save(() => zovimoV1ApiRouter<ProfileUser>('updateUserDetails', body)),
    success: (data) => [
      { type: GET_USER_DETAIL, payload: { data } },
      updateMessage('Profile Updated Successfully'),
    ],
  });

const bankRecord = upToDate();

/** `forTrivona` also announces the answer to those who wait to open a financial product. */
export const GetBankDetails = (user_id: number | undefined, forTrivona = false) =>
  request({
    start: 'GET_BANK_DETAIL_PROCESS',
    // A partner without bank details may have no record at all, and one without an executive id has none.
    call: () =>
      bankRecord.read(async () =>
        user_id ? zovimoV1ApiRouter<BankRecord>('financial_records_get', {}, { user_id }) : {},
      ),
    success: (data) => [
      { type: BANK_DETAIL, payload: { data } },
      { type: 'GET_BANK_DETAIL_SUCCESS' },
      forTrivona && { type: 'GET_BANK_DETAIL_SUCCESS_FOR_TRIVONA_VALIDATION' },
    ],
  });

export const updateBankDetails = (body: BankRecord, user_id: number | undefined) =>
  request({
    call: () =>
      bankRecord.save(() => zovimoV1ApiRouter<BankRecord>('financial_records_update', body, { user_id })),
    success: (data) => [
      { type: BANK_DETAIL, payload: { data } },
      updateMessage('Bank Detail Updated Successfully'),
    ],
  });

/** The form's one field, `image`, holds the picked file. */
export const updateUserPhoto =
  (form: { image: unknown }, userId: number | undefined): Thunk<Promise<UserProfile | undefined>> =>
  (dispatch) =>
    dispatch(
      request({
        start: 'PROFILE_PHOTO_PROCESS',
        call: () =>
          partnerRecord.save(() =>
            zovimoApiRouter<UserProfile>('uploadPhoto', form, { userId }, true, true, (part) =>
              dispatch({ type: 'PHOTO_PROGRESS', payload: part }),
            ),
          ),
        success: (userprofile) => [
          { type: USER_PHOTO, payload: userprofile },
          updateMessage('Photo uploaded successfully'),
        ],
      }),
    );

type ClubFigures = { total_net_permium: number; final_club: string };

export const poyalty_program = (account_id: string | undefined) =>
  request({
    call: () => miravoApiRouter<{ response?: ClubFigures }>('loyalty', { account_id }),
    success: ({ response }) => ({ type: PLOYALTY, payload: { data: response } }),
    isBackground: true,
  });

export const searchCity = (city = '') =>
  request({
    start: 'CITY_PROCESS',
    call: () => amsApiRouter<CityEntry[]>('citySearch', {}, { city }),
    success: 'CITY_SUCCESS',
    newestOf: 'searchCity',
    nullMeans: [],
  });

export const searchPincode = (pincode = '') =>
  request({
    start: 'PINCODE_PROCESS',
    call: () => transactionsApiRouter<PincodeEntry[]>('searchPincode', {}, { pincode }),
    success: 'PINCODE_SUCCESS',
    newestOf: 'searchPincode',
    nullMeans: [],
  });

export const submitZovimoDocsToBx = (user_id: number | undefined) =>
  request({
    call: () => zovimoApiRouter('send_zovimo_docs_to_bx', {}, { user_id }),
    ignoresReply: true,
    success: (data) => [
      { type: SEND_DOCS_TO_BX_SERVER, payload: { data } },
      updateMessage('Congratulations! Documents successfully uploaded'),
    ],
  });

export const updateBryxoTokenZvServer = (body: object, user_id: number | undefined) =>
  request({
    call: () => zovimoV1ApiRouter('update_bx_token', body, { user_id }),
    ignoresReply: true,
    success: (data) => ({ type: BRYXO, payload: { data } }),
  });
