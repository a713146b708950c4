import { errorHandler } from '../../../api/failure';
import { authApiRouter } from '../../../api/router';
import { appConfig } from '../../../config/appConfig';
import { pause } from '../../../utils/pause';
import type { RegistrationRecord } from '../slices/onBoarding';

/** What the sign-in service wants to know of the app with each call. */
export const CLIENT_FIELDS = { signature: appConfig.signature, browser_mode: 'private' };

/**
 * The sign-in service refuses with a good status and an error code, or says that it sent no one-time code. Mostly it
 * tells why.
 */
export type SignInReply = { Error_Code?: unknown; message?: unknown; is_otp_sent?: boolean };
export const refusalOf = ({ Error_Code, message, is_otp_sent }: SignInReply) =>
  Error_Code || is_otp_sent === false ? errorHandler(message) || true : undefined;

/** Asks for a one-time code by SMS or e-mail, for a sign-in or for a new partner. */
export const requestCode = (request_param: string, login: boolean) =>
  authApiRouter<SignInReply>('resend_otp', { request_param, login, ...CLIENT_FIELDS });
/** For a forgotten password the service must say that it sent the code. */
export const codeRefusalOf = (reply: SignInReply) => refusalOf(reply) ?? !reply.is_otp_sent;

/** Signs in with a password (in Base64) or with a one-time code, the other being empty. */
export async function checkLogin(request_param: string, password: string, otp: string) {
  await pause(300);
  return authApiRouter<RegistrationRecord>('user_login', { request_param, password, otp, ...CLIENT_FIELDS });
}
export const loginRefusalOf = (reply: RegistrationRecord) =>
  reply.status === 'SUCCESS' ? undefined : (refusalOf(reply) ?? true);
