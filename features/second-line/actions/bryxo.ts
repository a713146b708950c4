import { request } from '../../../api/request';
import { bryxoApiRouter } from '../../../api/router';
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
  });

export const submitVerifyOtp = (body: { mobile: string; otp: string }) =>
  request({
    call: () => bryxoApiRouter<object>('otpVerify', body),
    success: (otp) => [{ type: 'otp', payload: { otp } }, updateMessage(MOBILE_VERIFIED)],
  });

export const submitEmail = (body: { email: string }) =>
  request({
    call: () => bryxoApiRouter<object>('emailVerify', body),
    success: (email) => [{ type: 'email', payload: { email } }, updateMessage(EMAIL_SENT)],
  });

export const updateKycDetail = (body: Partial<BXKycDetail>) =>
  request({
    call: () => bryxoApiRouter<object>('updatekycDetail', body),
    success: (updatekyc) => ({ type: 'updatekyc', payload: { updatekyc } }),
  });

export const getBxKycDetail = () =>
  request({
    call: () => bryxoApiRouter<BXKycDetail>('getkycDetail'),
    success: (getkyc) => ({ type: 'getkyc', payload: { getkyc } }),
  });

export const getBXFloat = () =>
  request({
    call: () => bryxoApiRouter<BXFloatBalance>('float'),
    success: (float) => ({ type: 'float', payload: { float } }),
  });

export const getKycTransaction = (page: number) =>
  request({
    call: () => bryxoApiRouter<BXTransactionPage>('bxTransactions', {}, { page }),
    success: bxTransactionsSuccess,
  });
