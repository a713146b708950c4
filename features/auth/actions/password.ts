/*
 * Sets new passwords in two ways. Whoever has forgotten his goes through three calls in order: a
 * code is sent, the code is exchanged for a temporary token, and `resetPassword` spends that
 * token. Whoever knows the old one needs a single call, made by `changePassword` for two actions
 * that differ in how they report a wrong password.
 */
import { request } from '../../../api/request';
import { authApiRouter, zovimoApiRouter } from '../../../api/router';
import { showModal, updateMessage } from '../../../store/common/plain';
import { resetOnBoarding } from '../slices/onBoarding';
import { RESET_SUCCESS } from '../slices/user';
import {
  checkLogin,
  codeRefusalOf,
  loginRefusalOf,
  refusalOf,
  requestCode,
  type SignInReply,
} from './signInService';

const showSnackBar = (message: string, error?: boolean) =>
  showModal('TOPSNACKBAR', { show: true, message, error });

/**
 * `codeRefusalOf` makes a failure of a reply that came with a good status but reports no code
 * sent, such as `{}`.
 */
export const sendOtpForForgotPassword = (request_param: string, login = true) =>
  request({
    start: 'FORGOT_PASS_OTP_PROCESS',
    call: () => requestCode(request_param, login),
    refusal: codeRefusalOf,
    success: 'FORGOT_PASS_OTP_SUCCESS',
    failure: 'FORGOT_PASS_OTP_FAILED',
  });

/** Proves by a code who has forgotten his password. The token serves to set a new one, not as a session. */
export const userTempLoginForForgotPassword = (request_param: string, otp = '', password = '') =>
  request({
    start: 'TEMP_LOGIN_PROCESS',
    call: () => checkLogin(request_param, password, otp),
    refusal: loginRefusalOf,
    success: 'TEMP_LOGIN_SUCCESS',
    failure: 'TEMP_LOGIN_FAILED',
  });

/**
 * The temporary token travels in a header of its own because it is not the session's. The same
 * text fills both password fields, so a screen that asks for a repetition has to compare the two
 * before calling. A refusal ends the temporary login; any other failure resets the onboarding.
 */
export const resetPassword = (password: string, temporaryToken: string) =>
  request({
    start: 'FORGOT_PASSWORD_PROCESS',
    call: () =>
      authApiRouter<SignInReply>('forgotPassword', { userpass: password, reuserpass: password }, {}, false, {
        Authorization: `Token ${temporaryToken}`,
      }),
    nullMeans: {},
    refusal: refusalOf,
    // Without its token the way to a new password begins anew.
    failure: ({ isRefusal }) => (isRefusal ? { type: 'TEMP_LOGIN_FAILED' } : resetOnBoarding()),
    success: () => [{ type: 'FORGOT_PASSWORD_RESET' }, showSnackBar('Password reset successfully.')],
  });

// The server answers a wrong old password with a good status, but then without `success`.
const changePassword = (old_password: string, new_password: string) =>
  zovimoApiRouter<{ success?: unknown }>('reset', { old_password, new_password });
const WRONG_PASSWORD = 'Old password is incorrect.';

/**
 * Takes the new password first, unlike `performReset` and `changePassword`. Both are strings, so
 * the type checker does not notice a swap.
 */
export const resetPasswordwithOldPassword = (newPassword: string, oldPassword: string) =>
  request({
    start: 'FORGOT_PASSWORD_PROCESS',
    call: () => changePassword(oldPassword, newPassword),
    // A wrong old password is no refusal here: `FORGOT_PASSWORD_RESET` is dispatched either way,
    // and the snack bar tells the outcomes apart.
    success: ({ success }) => [
      { type: 'FORGOT_PASSWORD_RESET' },
      success ? showSnackBar('Password reset successfully.') : showSnackBar(WRONG_PASSWORD, true),
    ],
  });

export const performReset = (oldPassword: string, newPassword: string) =>
  request({
    call: () => changePassword(oldPassword, newPassword),
    // Gives false when `success` is set, and otherwise the text that the partner reads: `{}` leads
    // to "Old password is incorrect."
    refusal: ({ success }) => !success && WRONG_PASSWORD,
    success: (data) => [
      { type: RESET_SUCCESS, payload: { data } },
      updateMessage('Password Updated Successfully'),
    ],
  });
