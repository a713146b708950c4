import type { ApiFailure } from '../../../api/failure';
import { request } from '../../../api/request';
import { zovimoV1ApiRouter } from '../../../api/router';
import { upToDate } from '../../../api/upToDate';
import { NOTHING, tell } from '../../../api/wrapper';
import { logout } from '../../../services/logout';
import type { Thunk } from '../../../store';
import {
  LOGIN_ERROR,
  LOGIN_SUCCESS,
  type ProfileUser,
  setUserToken,
  TOKEN_LOGIN_ERROR,
  TOKEN_LOGIN_START,
  TOKEN_LOGIN_SUCCESS,
} from '../slices/user';

/** The partner as the server describes him. */
export const partnerRecord = upToDate();
export const readPartner = () =>
  partnerRecord.read(async () => {
    const record = await zovimoV1ApiRouter<ProfileUser>('getUserDetails');
    // It would take the place of the record that the session has.
    if (record === NOTHING) throw new Error('The service has no record of the partner');
    return record;
  });

export const withError = (type: string) => (err: ApiFailure) => ({ type, payload: { err } });

/** Completes a sign-in: the token of the sign-in service's answer becomes the session, with the partner's record. */
export const getUserDetailsAfterLogin = ({ token }: { token?: string }) =>
  request({
    start: setUserToken(token), // a try that failed has taken it away
    call: readPartner,
    success: (user) => ({ type: LOGIN_SUCCESS, payload: { data: { token, user } } }),
    failure: withError(LOGIN_ERROR),
  });

/**
 * Reads the stored partner's record anew. Only the server's refusal ends the session, and then wholly; after any
 * other failure the promise gives nothing, the session stays, and the caller may try again.
 */
export const doLoginWithPrevToken = (): Thunk<Promise<ProfileUser | undefined>> => async (dispatch) => {
  let refusal: ApiFailure | undefined;
  const user = await dispatch(
    request({
      start: TOKEN_LOGIN_START,
      call: readPartner,
      success: (data) => ({ type: TOKEN_LOGIN_SUCCESS, payload: { data } }),
      failure: (err) => {
        if (!err.isRefusal) return;
        refusal = err;
        return withError(TOKEN_LOGIN_ERROR)(err);
      },
    }),
  );
  if (refusal) {
    await logout({ tokenIsDead: true });
    // The logout took the message along, and the partner would wonder how he came to the sign-in.
    if (typeof refusal.reason === 'string') tell(refusal.reason);
  }
  return user;
};
