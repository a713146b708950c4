/*
 * Describes account calls for `request`: which action starts them, which endpoint they use, and
 * what is dispatched on success or failure. Signing in is the one action of two steps, since the
 * partner's record is fetched after the token.
 */
import { request } from '../../../api/request';
import { amsApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { updateMessage } from '../../../store/common/plain';
import {
  EXECUTIVE_ERROR,
  EXECUTIVE_START,
  EXECUTIVE_SUCCESS,
  FORGOT_COMPLETE,
  FORGOT_START,
  FORGOT_SUCCESS,
  LOGIN_ERROR,
  LOGIN_START,
  type ProfileUser,
  setUserToken,
  SIGNUP_SUCCESS,
} from '../slices/user';
import { getUserDetailsAfterLogin, withError } from './user';

export const submitLogin =
  (username: string, password: string): Thunk<Promise<ProfileUser | undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request({
        start: LOGIN_START,
        call: () => amsApiRouter<{ token?: string }>('login', { username, password }),
        // A reply without a token counts as refused even with a good status, and so ends in
        // `LOGIN_ERROR`.
        refusal: ({ token }) => !token,
        success: ({ token }) => setUserToken(token),
        failure: withError(LOGIN_ERROR),
      }),
    );
    // A failed first step gives no reply, and the record is then not asked for.
    return reply && dispatch(getUserDetailsAfterLogin(reply));
  };

export const submitExecutive = (mobile: string) =>
  request({
    start: EXECUTIVE_START,
    call: () => zovimoV1ApiRouter<{ mobile?: string }>('makeExecutive', { mobile }),
    success: (data) => ({ type: EXECUTIVE_SUCCESS, payload: { data } }),
    failure: withError(EXECUTIVE_ERROR),
  });

export const submitForget = (email: string) =>
  request({
    start: FORGOT_START,
    call: () => zovimoV1ApiRouter<{ success: string }>('forgot', { email }),
    success: ({ success }) => [updateMessage(success), { type: FORGOT_SUCCESS }],
    // Ends the loading state without keeping an error in the slice.
    failure: () => ({ type: FORGOT_COMPLETE }),
  });

/**
 * Names neither a start nor a failure action, so a screen that shows progress has to follow the
 * promise.
 */
export const submitOtp = (body: object) =>
  request({
    call: () => zovimoV1ApiRouter<{ detail: string }>('otp', body),
    success: ({ detail }) => updateMessage(detail),
  });

export const submitSignUp = (body: object) =>
  request({
    call: () => zovimoV1ApiRouter('register', body),
    success: (data) => ({ type: SIGNUP_SUCCESS, payload: { data } }),
  });
