import { ApiFailure } from '../../../api/failure';
import { request } from '../../../api/request';
import { bryxoApiRouter } from '../../../api/router';
import { upToDate } from '../../../api/upToDate';
import type { Thunk } from '../../../store';
import { updateMessage } from '../../../store/common/plain';
import type {
  BXFloatBalance,
  BXKycDetail,
  BXLogin,
  BXRegistration,
  BXTransactionPage,
} from '../slices/bryxo';

/** The messages by which the page of the partner's details knows its own calls. */
export const OTP_SENT = 'OTP sent register mobile number';
export const EMAIL_SENT =
  'An email has been sent to your registered ID. Check your email and click on the verification link to verify your Email Id';
export const MOBILE_VERIFIED = 'Mobile number verified successfully';

export const showBryxoLoading = () => ({ type: 'bryxo:showLoading', payload: { isLoading: true } });
export const hideBryxoLoading = () => ({ type: 'bryxo:hideLoading', payload: { isLoading: false } });
export const bxTransactionsSuccess = (transactions: BXTransactionPage) => ({
  type: 'transactions',
  payload: { transactions },
});
export const recentTransactionSuccess = (recentTransaction: unknown) => ({
  type: 'recentBXTransaction',
  payload: { recentTransaction },
});

export type BXRegistrationRequest = {
  email: string;
  mobile: string;
  aadhaar_number: string;
  pan_number: string;
  is_tnc_accepted: boolean;
  /** The PIN of 6 characters. */
  password: string;
  additional_detail: { name?: string; executive_code?: string };
};

export const submitRegister = (body: BXRegistrationRequest) =>
  request({
    call: () => bryxoApiRouter<BXRegistration>('register', body),
    success: (register) => ({ type: 'registerr', payload: { register } }),
  });

export const submitLogin = (body: { username: string; password: string }) =>
  request({
    call: () => bryxoApiRouter<BXLogin>('login', body),
    success: (login) => ({ type: 'login', payload: { login } }),
  });

export const submitGenerateOtp = (body: { mobile: string }) =>
  request({
    call: () => bryxoApiRouter<object>('otpGenerate', body),
    success: (generate) => [{ type: 'generate', payload: { generate } }, updateMessage(OTP_SENT)],
    ignoresReply: true,
  });

export const submitVerifyOtp = (body: { mobile: string; otp: string }) =>
  request({
    call: () => bryxoApiRouter<object>('otpVerify', body),
    success: (otp) => [{ type: 'otp', payload: { otp } }, updateMessage(MOBILE_VERIFIED)],
    ignoresReply: true,
  });

export const submitEmail = (body: { email: string }) =>
  request({
    call: () => bryxoApiRouter<object>('emailVerify', body),
    success: (email) => [{ type: 'email', payload: { email } }, updateMessage(EMAIL_SENT)],
    ignoresReply: true,
  });

export const updateKycDetail = (body: Partial<BXKycDetail>) =>
  request({
    call: () => bryxoApiRouter<object>('updatekycDetail', body),
    success: (updatekyc) => ({ type: 'updatekyc', payload: { updatekyc } }),
    ignoresReply: true,
  });

const readKycDetail = () => bryxoApiRouter<BXKycDetail>('getkycDetail');

/**
 * The token of the last sign-in gives way, once it is dead, to the one on the partner's record. If that is dead too, he
 * has to sign in again, and what is known of his account goes.
 */
export const getBxKycDetail = (): Thunk<Promise<BXKycDetail | undefined>> => (dispatch, getState) =>
  dispatch(
    request({
      call: () =>
        readKycDetail().catch((error) => {
          const isDead = error instanceof ApiFailure && error.isRefusal;
          if (!isDead || !getState().app.bryxo.login?.token) throw error;
          error.isShown = false; // its dialog is still to come
          dispatch({ type: 'bryxo:forgetLogin', payload: { login: {} } });
          return readKycDetail();
        }),
      refusal: (detail) => !Object.keys(detail).length,
      success: (getkyc) => ({ type: 'getkyc', payload: { getkyc } }),
      failure: ({ isRefusal }) => isRefusal && { type: 'getkyc', payload: { getkyc: undefined } },
    }),
  );

const balance = upToDate();

export const getBXFloat = () =>
  request({
    call: () => balance.read(() => bryxoApiRouter<BXFloatBalance>('float')),
    refusal: (float) => float.balance == null,
    success: (float) => ({ type: 'float', payload: { float } }),
  });

export const getKycTransaction = (page: number) =>
  request({
    call: () => bryxoApiRouter<BXTransactionPage>('bxTransactions', {}, { page }),
    success: bxTransactionsSuccess,
  });
