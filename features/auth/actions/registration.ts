/*
 * Brings a registration to its end: a referral code can be checked, the profile sync turns the
 * registration into a session, or the partner leaves it for another login. The sync is given the
 * registration record by its caller and does not read it from the store.
 */
import { errorHandler } from '../../../api/failure';
import { request } from '../../../api/request';
import { amsApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { pause } from '../../../utils/pause';
import type { RegistrationRecord } from '../slices/onBoarding';
import { setTokenInStore } from '../slices/user';

/** Completes a registration. From here on the registration's token is the partner's session. */
export const user_sync = (
  first_name: string,
  middle_name: string,
  last_name: string,
  email: string,
  mobile: string,
  pin_code: string,
  password: string,
  partner_code: string,
  registration: RegistrationRecord,
) =>
  request({
    start: 'USER_SYNC_PROCESS',
    call: () =>
      zovimoV1ApiRouter<{ Error_Code?: unknown; error?: unknown; message?: unknown }>('sync_profile', {
        first_name,
        middle_name,
        last_name,
        email,
        mobile,
        pin_code,
        password,
        partner_code,
        is_executive: true,
      }),
    nullMeans: {},
    // Either field marks a refusal. The first readable text of `message` and `error` is shown; if
    // neither has one, `true` still refuses. A reply of `{}` gives false and passes.
    refusal: ({ Error_Code, error, message }) =>
      Boolean(Error_Code || error) && (errorHandler(message) || errorHandler(error) || true),
    success: () => [
      setTokenInStore(registration.token),
      { type: 'USER_SYNC_SUCCESS', payload: { ...registration, email } },
    ],
  });

type Referrer = { first_name?: string; last_name?: string };

/** An unknown code is answered with a `message`: the screen shows it beside the field. */
export const validateReferralCode = (referral_code: string, token: string | undefined) =>
  request({
    start: 'VERIFY_REFERRAL_CODE_PROCESS',
    call: () =>
      amsApiRouter<Referrer & { message?: string }>('referralCode', { referral_code }, {}, false, {
        Authorization: `Token ${token}`,
      }),
    // Both outcomes arrive as a successful request, so the type is chosen here: `{ message:
    // 'Invalid code' }` fails and `{ first_name: 'Asha' }` succeeds. A caller has to look at
    // `message`, since a reply alone does not prove the code good.
    success: (reply) => ({
      type: reply.message ? 'VERIFY_REFERRAL_CODE_FAIL' : 'VERIFY_REFERRAL_CODE_SUCCESS',
      payload: reply,
    }),
  });

/** Leaves the registration, so that another partner can sign in. */
export const request_other_login = (): Thunk<Promise<void>> => async (dispatch) => {
  // Announces the change first and leaves the registration a second later, which gives a screen
  // time to show that something is under way.
  dispatch({ type: 'REQUEST_OTHER_PROCESS' });
  await pause(1000);
  dispatch({ type: 'REQUEST_OTHER_LOGIN' });
};
