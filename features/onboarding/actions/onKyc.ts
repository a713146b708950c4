import { request } from '../../../api/request';
import { amsApiRouter, zovimoApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import { alert } from '../../../platform/alert';
import type { Thunk } from '../../../store';
import { partner } from '../../../store/partner';
import { showModal } from '../../../store/common/plain';
import { cleanName, nameOnRecord, splitName } from '../../../utils/names';
import { doLoginWithPrevToken } from '../../auth/actions/user';
import type { BankCheckReply, FiledDetails, PanCheckReply } from '../slices/onKyc';

export const getPanDetail = (pan_number: string) =>
  request({
    start: 'PAN_VERIFY_PROCESS',
    call: () => amsApiRouter<PanCheckReply>('getPanDetail', { pan_number }),
    success: 'PAN_VERIFY_SUCCESS',
  });

export const validateAadharOtp = (otp: string, ref_id: string | number) =>
  request({
    start: 'VALIDATE_OTP_PROCESS',
    call: () => amsApiRouter<object>('validateAadharOtp', { otp, ref_id }),
    success: 'VALIDATE_OTP_SUCCESS',
  });

export const validateBankDetail = (account_number: string, ifscCode: string) =>
  request({
    start: { type: 'VALIDATE_BANK_ACCOUNT_PROCESS', payload: account_number },
    call: () => amsApiRouter<BankCheckReply>('validateBankDetail', { account_number, IFSC_code: ifscCode }),
    success: (data) => ({ type: 'VALIDATE_BANK_ACCOUNT_SUCCESS', payload: { data, ifscCode } }),
  });

export const validateIfscDetail = (ifsc: string) =>
  request({
    start: { type: 'VALIDATE_IFSC_PROCESS', payload: ifsc },
    call: () => amsApiRouter<object>('validateIfscDetail', { IFSC_code: ifsc }),
    success: 'VALIDATE_IFSC_SUCCESS',
  });

type RecordReply = { error?: unknown; mobile?: string; value?: string; is_non_insurance?: boolean };

/** Records who the partner is and where his money goes. From then on he may sell financial products. */
export const recordUser = (
  pan_number: string | undefined,
  aadhar_number: string | undefined,
  ac_number: string | undefined,
  ac_ifsc_code: string | undefined,
  unique_code: string | undefined,
  bank_branch?: string,
  bank_name?: string,
  account_holder_name?: string,
  is_corporate?: boolean,
) =>
  request({
    start: 'RECORD_USER_PROCESS',
    call: () =>
      zovimoApiRouter<RecordReply>(
        'userRecord',
        {
          pan_number,
          aadhar_number,
          ac_number,
          ac_ifsc_code,
          bank_branch,
          bank_name,
          account_holder_name,
          is_non_insurance: true,
          is_corporate,
        },
        { unique_code },
      ),
    refusal: ({ error, is_non_insurance }) => !error && !is_non_insurance,
    success: (reply) =>
      reply.error
        ? [
            { type: 'RECORD_USER_PANEXIST' },
            showModal('USEREXISTBOX', {
              show: true,
              message: 'It seems you are already registered with us with the following details',
              mobile: reply.mobile,
              pan: reply.value,
            }),
          ]
        : { type: 'RECORD_USER_SUCCESS', payload: reply },
  });

export const updateUserName = (
  first_name: string,
  middle_name: string,
  last_name: string,
  mobile: string | undefined,
  unique_code: string | undefined,
) =>
  request({
    start: 'UPDATE_USER_NAME_PROCESS',
    call: () =>
      zovimoApiRouter('updateUserDetail', { first_name, middle_name, last_name, mobile }, { unique_code }),
    success: () => ({ type: 'UPDATE_USER_NAME_SUCCESS' }),
    ignoresReply: true,
  });

/** Gives the partner the name on his PAN card, here too. False after a failure. */
export const takePanName =
  (panName: string): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { mobile, unique_code } = partner() ?? {};
    const { first_name, last_name } = splitName(panName);
    const reply = await dispatch(updateUserName(first_name, '', last_name, mobile, unique_code));
    if (reply === undefined) return false;
    await dispatch(doLoginWithPrevToken());
    return true;
  };

/** Asks the staff to verify bank details whose names differ. Gives nothing after a failure. */
export const applyOfflineVerification =
  (
    pan_number: string,
    aadhar_number: string,
    account_number: string,
    ifsc_code: string,
    account_name: string,
    pan_name: string,
    account_bank_name: string,
    unique_code: string | undefined,
    is_corporate: boolean,
  ): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (!pan_name) return alert('Error', 'Name as per PAN did not exist');
    const name = nameOnRecord(partner());
    if (cleanName(name) !== cleanName(pan_name) && !(await dispatch(takePanName(pan_name)))) return;
    return dispatch(
      request({
        start: 'OFFLINE_REQUEST_PROCESS',
        call: () =>
          zovimoV1ApiRouter<{ error?: unknown; detail?: string }>('create_account_detail', {
            account_number,
            pan_number,
            ifsc_code,
            aadhar_number,
            account_name,
            pan_name,
            account_bank_name,
            is_corporate,
          }),
        nullMeans: {},
        success: ({ error, detail }) => [
          { type: 'OFFLINE_REQUEST_SUCCESS' },
          error
            ? showModal('PANEXISTBOX', { show: true, message: detail, buttonTxt: 'Sign out' })
            : showModal('UNDERVERIFICATION', { show: true }),
        ],
      }),
    );
  };

type OfflineVerificationRecord = {
  /** 1 waits, 2 is accepted, 3 is rejected. */
  bank_verification_status?: number;
  pan_number?: string;
  aadhar_number?: string;
  account_number?: string;
  ifsc_code?: string;
  pan_name?: string;
  account_name?: string;
  account_bank_name?: string;
};

/** Finds out what became of an offline verification, and goes on from there. */
export const checkOfflineVerificationStatus = (unique_code: string | undefined) =>
  request({
    start: 'VERIFICATION_REQUEST_PROCESS',
    call: () => zovimoV1ApiRouter<OfflineVerificationRecord>('fetch_account_detail'),
    success: (reply) => {
      const { pan_number, aadhar_number, account_number, ifsc_code } = reply;
      const filed: FiledDetails = {
        pan: pan_number,
        aadhaar: aadhar_number,
        account: account_number,
        ifsc: ifsc_code,
        panName: reply.pan_name,
        accountName: reply.account_name,
        bank: reply.account_bank_name,
      };
      const tell = (dialog: string) => [
        { type: 'PREFILLS', payload: filed },
        showModal(dialog, { show: true }),
      ];
      const next = {
        1: () => tell('UNDERVERIFICATION'),
        2: () => [recordUser(pan_number, aadhar_number, account_number, ifsc_code, unique_code)],
        3: () => tell('VERIFICATIONREJECT'),
      }[Number(reply.bank_verification_status)];
      return [{ type: 'VERIFICATION_REQUEST_SUCESS' }, ...(next?.() ?? [])];
    },
  });
