import { request } from '../../../api/request';
import { authApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { pause } from '../../../utils/pause';
import type { RegistrationRecord } from '../slices/onBoarding';
import { setUserToken } from '../slices/user';
import { checkLogin, CLIENT_FIELDS, loginRefusalOf, refusalOf, requestCode } from './signInService';

/**
 * Signs in by e-mail and password (in Base64) or by mobile number and one-time code. The token of a partner
 * without an e-mail stays in the registration record: he has yet to complete his registration.
 */
export const userLogin = (request_param: string, password: string, otp = '') =>
  request({
    start: 'USER_TEMP_DATA_PROCESS',
    call: () => checkLogin(request_param, password, otp),
    refusal: loginRefusalOf,
    success: (reply) => [
      reply.email && setUserToken(reply.token),
      { type: 'USER_TEMP_DATA_SUCCESS', payload: reply },
    ],
    failure: 'USER_TEMP_DATA_FAILED',
  });

/**
 * Sends a one-time code. In registration mode the record of the registration that asked for it is kept anew,
 * since the start of the request drops it.
 */
export const resendOtp = (
  request_param: string,
  isRegistration: boolean,
  registration: RegistrationRecord | null,
  login = false,
) =>
  request({
    start: 'RESEND_OTP_PROCESS',
    call: () => requestCode(request_param, login),
    refusal: refusalOf,
    success: (reply) =>
      isRegistration
        ? { type: 'MOBILE_REGISTRATION_SUCCESS', payload: registration }
        : { type: 'RESEND_OTP_SUCCESS', payload: reply },
  });

/** Registers a mobile number. The promise gives the registration once a code is on its way. */
export const mobileRegistration =
  (full_name: string, mobile: string): Thunk<Promise<RegistrationRecord | undefined>> =>
  async (dispatch) => {
    const registration = await dispatch(
      request<RegistrationRecord>({
        start: 'MOBILE_REGISTRATION_PROCESS',
        call: () =>
          authApiRouter('reg_mobile', {
            mobile,
            full_name,
            ...CLIENT_FIELDS,
            user_consent: true,
            platform: 2,
            consent_type: 1,
            device: 1,
          }),
        refusal: refusalOf,
        success: (reply) => !reply.registered && { type: 'MOBILE_REGISTRATION_SUCCESS', payload: reply },
      }),
    );
    if (!registration?.registered) return registration;
    // The service sends a code by itself to new numbers only.
    const code = dispatch(resendOtp(mobile, true, registration));
    dispatch({ type: 'REGISTER_MOBILE_OTP_SEND', payload: registration });
    return (await code) && registration;
  };

export const otpVerification = (auth_param: string, otp_token: string) =>
  request<RegistrationRecord>({
    start: 'VERIFY_OTP_PROCESS',
    call: async () => {
      await pause(300);
      return authApiRouter('verify_otp', { auth_param, otp_token, ...CLIENT_FIELDS });
    },
    refusal: (reply) => refusalOf(reply) ?? !(reply.status === 'SUCCESS' || reply.token),
    success: 'VERIFY_OTP_SUCCESS',
  });

export const userProfileUpdate = (
  email_id: string,
  pin_code: string,
  password: string,
  ref_code = 'DIRECT',
) =>
  request({
    start: 'USER_TEMP_PROFILE_PROCESS',
    call: () => authApiRouter('profile_update', { email_id, pin_code, password, ref_code, ...CLIENT_FIELDS }),
    success: 'USER_TEMP_PROFILE_SUCCESS',
  });
