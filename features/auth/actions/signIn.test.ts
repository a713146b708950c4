/*
 * Runs the sign-in, registration, password, questionnaire and WhatsApp actions against the real
 * store, with prepared replies in place of HTTP. The tests look at what a partner or a later step
 * depends on: the session token, the registration record, the temporary login and the dialog
 * shown. One store serves them all, so each test starts from a logout. Much of the table work
 * rests on one rule: a good status does not make a good reply, and the body decides.
 */
import { type Replies, serve } from '../../../platform/__mocks__/server';
import { storage } from '../../../platform/storage';
import { persistor, store, type Thunk } from '../../../store';
import { onAction } from '../../../store/listen';
import { LOGOUT } from '../../../store/session';
import { clearTempLogin, type RegistrationRecord } from '../slices/onBoarding';
import { setTokenInStore } from '../slices/user';
import {
  performReset,
  resetPassword,
  resetPasswordwithOldPassword,
  sendOtpForForgotPassword,
  userTempLoginForForgotPassword,
} from './password';
import { getQuestionnair, submitQuestionnair } from './questionnair';
import { user_sync, validateReferralCode } from './registration';
import { mobileRegistration, otpVerification, resendOtp, userLogin } from './signIn';
import { addWhatsUpNumber, GetWhatsUpOTP, whatsUpNumberVerify } from './whatsApp';

jest.mock('../../../platform/http');

/**
 * These read the store anew at each call, because a dispatch may put a new state object in place
 * of the old one.
 */
const onBoarding = () => store.getState().app.onBoarding;
const dialog = () => store.getState().common.modal;
const serviceToken = () => store.getState().app.setToken.token;

/** Runs an action creator, its pauses included. */
async function run<Reply>(thunk: Thunk<Promise<Reply>>) {
  // The promise is kept and not awaited at once: under fake timers a pause inside the action ends
  // only when the clock is moved, so awaiting first would hang. An action that pauses for more
  // than 1000 ms in all would need a longer step.
  const done = store.dispatch(thunk);
  await jest.advanceTimersByTimeAsync(1000);
  return done;
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: LOGOUT });
});
afterEach(() => jest.useRealTimers());

const partner = { status: 'SUCCESS', token: 'T1', email: 'a@b.in', is_active: true };
/**
 * Served with a good status, so the body alone says that the request was refused.
 */
const refused = { Error_Code: 'E1', message: 'Wrong, try again' };

describe('sign-in', () => {
  test('with an e-mail the token serves at once, without one only the registration keeps it', async () => {
    const calls = serve({ login_partner_v2: partner });
    const types: string[] = [];
    // Listeners note the order of the two actions, which the final state could not show.
    const stop = ['user:setAMSToken', 'USER_TEMP_DATA_SUCCESS'].map((type) =>
      onAction(type, () => types.push(type)),
    );
    expect(await run(userLogin('a@b.in', 'cGFzcw=='))).toEqual(partner);
    // Taken off before the second sign-in, whose actions do not belong in the list.
    stop.forEach((end) => end());
    // The token comes first, so whatever reacts to the record finds the session token already
    // stored.
    expect(types).toEqual(['user:setAMSToken', 'USER_TEMP_DATA_SUCCESS']);
    // A sign-in by password still sends `otp`, as an empty text.
    expect(calls[0].json).toMatchObject({ request_param: 'a@b.in', password: 'cGFzcw==', otp: '' });
    expect([serviceToken(), onBoarding().regData]).toEqual(['T1', partner]);

    // Without this logout the `T1` of the first sign-in would still be the session token, and the
    // null expected below would not come.
    store.dispatch({ type: LOGOUT });
    serve({ login_partner_v2: { ...partner, email: null } });
    await run(userLogin('9876543210', '', '123456'));
    expect([serviceToken(), onBoarding().regData?.token]).toEqual([null, 'T1']);
  });

  test('that is answered after a logout signs nobody in', async () => {
    serve({ login_partner_v2: partner });
    // Dispatched without `run`, so that the logout falls between the request and its answer.
    const late = store.dispatch(userLogin('a@b.in', 'x'));
    store.dispatch({ type: LOGOUT });
    await jest.advanceTimersByTimeAsync(1000);
    // The caller gets undefined as after a failure, so it does not go on as if somebody were
    // signed in.
    expect(await late).toBeUndefined();
    expect([serviceToken(), onBoarding().regData]).toEqual([null, null]);
  });
});

/**
 * Expected wherever the reply brings no text of its own.
 */
const GENERAL = 'Something went wrong';
// Each row holds a name, a function that makes the action, the replies by endpoint and the message
// expected. A text inside a list is unwrapped: `['No']` is read as `No`. A reply that reports
// neither an error nor what was asked for is refused as well: `{ status: 'PENDING' }` has no
// token, and `is_otp_sent: false` means no code.
test.each<[string, () => Thunk<Promise<unknown>>, Replies, string]>([
  ['password', () => userLogin('a', 'b'), { login_partner_v2: refused }, refused.message],
  [
    'text in a list',
    () => userLogin('a', 'b'),
    { login_partner_v2: { Error_Code: 1, message: ['No'] } },
    'No',
  ],
  ['unknown shape', () => userLogin('a', 'b'), { login_partner_v2: { status: 'PENDING' } }, GENERAL],
  ['no record at all', () => userLogin('a', 'b'), { login_partner_v2: '<html>' }, GENERAL],
  ['sign-up code', () => otpVerification('9', '1'), { verify_auth_v2: refused }, refused.message],
  ['sign-up code, no token', () => otpVerification('9', '1'), { verify_auth_v2: {} }, GENERAL],
  ['registration', () => mobileRegistration('A', '9'), { register_v2: refused }, refused.message],
  [
    'code not sent',
    () => resendOtp('9', false, null, true),
    { auth_request_v2: { is_otp_sent: false } },
    GENERAL,
  ],
  ['forgotten: code not sent', () => sendOtpForForgotPassword('9'), { auth_request_v2: {} }, GENERAL],
  [
    'forgotten: wrong code',
    () => userTempLoginForForgotPassword('9', '1'),
    { login_partner_v2: refused },
    refused.message,
  ],
  ['new password', () => resetPassword('x', 'T'), { reset_partner_password: refused }, refused.message],
  ['old password', () => performReset('x', 'y'), { passwordchange: {} }, 'Old password is incorrect.'],
])(
  'a refusal with a good status is a failure that the partner reads: %s',
  async (_, start, replies, message) => {
    serve(replies);
    // Undefined is how a caller such as a screen learns of the refusal.
    expect(await run(start())).toBeUndefined();
    // A refused reply must not be kept as a registration or a temporary login, and the loading
    // flag must be down.
    expect(onBoarding()).toMatchObject({ isRequesting: false, regData: null, tempData: null });
    expect(dialog()).toMatchObject({ type: 'MESSAGE_BOX', props: { message } });
    // The dialog has told the partner already, so the plain message stays empty and he does not
    // read it twice.
    expect(store.getState().common.message).toBeNull();
  },
);

test('a known number gets a sign-up code before the registration is reported', async () => {
  // `registered: true` marks the known number. The code then takes a second request,
  // `auth_request_v2`.
  const known: RegistrationRecord = { status: 'SUCCESS', registered: true, mobile: '9' };
  const calls = serve({ register_v2: known, auth_request_v2: { is_otp_sent: true } });
  expect(await run(mobileRegistration('A', '9'))).toEqual(known);
  expect(calls.map(({ name }) => name)).toEqual(['register_v2', 'auth_request_v2']);
  // The success type has to stand last: had it been dispatched before the code was sent, the code
  // request could have left another type here.
  expect(onBoarding()).toMatchObject({ type: 'MOBILE_REGISTRATION_SUCCESS', regData: known });

  // The number is known but the code is refused, so the whole action fails. `SignUpScreen` then
  // keeps its form up and does not ask for a code that was not sent.
  serve({ register_v2: known, auth_request_v2: refused });
  expect(await run(mobileRegistration('A', '9'))).toBeUndefined();
});

test('the temporary token of a forgotten password sets a new one, and is never stored', async () => {
  const calls = serve({ login_partner_v2: partner, reset_partner_password: { status: 'SUCCESS' } });
  await run(userTempLoginForForgotPassword('a@b.in', '123456'));
  // The token is held in `tempData` and not as the session token, so proving a code signs nobody
  // in.
  expect([serviceToken(), onBoarding().tempData?.token]).toEqual([null, 'T1']);
  // Forces pending writes out. Without it the next check could pass merely because nothing had
  // been written yet.
  await persistor.flush();
  // Searches the whole stored text, so the token would be found under any key of this slice.
  expect(JSON.stringify(await storage.get('store.onBoarding'))).not.toContain('T1');

  await run(resetPassword('New@1234', 'T1'));
  // The second call is the reset. Its header has to carry the temporary token, as there is no
  // session to take one from.
  expect(calls[1].headers).toMatchObject({ Authorization: 'Token T1' });
  expect(onBoarding().tempData).toBeNull();
  expect(dialog()).toMatchObject({ type: 'TOPSNACKBAR', props: { message: 'Password reset successfully.' } });

  // Makes a temporary login again, since the reset has just removed the first, so that
  // `clearTempLogin` has something to clear.
  await run(userTempLoginForForgotPassword('a@b.in', '123456'));
  store.dispatch(clearTempLogin());
  expect(onBoarding().tempData).toBeNull();
});

// Both replies come with a good status and differ in `success`. The good outcome expects `error`
// to be undefined because the snack bar is then made without it.
test.each([
  [{ success: 'Changed' }, 'Password reset successfully.', undefined],
  [{ detail: 'No' }, 'Old password is incorrect.', true],
])('a changed password is judged by the reply: %j', async (answer, message, error) => {
  serve({ passwordchange: answer });
  await run(resetPasswordwithOldPassword('new', 'old'));
  expect(dialog().props).toMatchObject({ message, error });
});

test('the profile sync makes the registration the session and leaves the given record alone', async () => {
  serve({ ams_signup: {} });
  // The record has no e-mail yet, so the address expected below can only come from the argument of
  // `user_sync`.
  const registration = { token: 'T2', email: null, mobile: '9' };
  await run(user_sync('A', '', 'B', 'new@b.in', '9', '110001', 'pw', 'DIRECT', registration));
  expect(onBoarding().regData).toEqual({ token: 'T2', email: 'new@b.in', mobile: '9' });
  // Guards against writing the address into the given object, which the check of `regData` would
  // not reveal.
  expect(registration.email).toBeNull();
  // The token is kept in two places, and both have to change to the registration's.
  expect([serviceToken(), store.getState().app.user.auth.data?.token]).toEqual(['T2', 'T2']);
});

describe('with a registration record', () => {
  // Puts a record straight into the store, without a sign-in. The plus sign in its address is
  // there for the check of the URL below.
  beforeEach(() =>
    store.dispatch({ type: 'USER_TEMP_DATA_SUCCESS', payload: { ...partner, email: 'a+b@x.in' } }),
  );

  test('the questionnaire is asked for and answered in its name', async () => {
    const calls = serve({
      get_active_questionnaire: { questions: [{ id: 1 }] },
      create_questionnaire_response: '',
    });
    expect(await run(getQuestionnair())).toEqual({ questions: [{ id: 1 }] });
    expect(calls[0].url).toContain('user_email=a%2Bb%40x.in');
    expect(calls[0].headers).toMatchObject({ Authorization: 'Token T1' });
    expect(onBoarding().questionnair).toEqual([{ id: 1 }]);
    // The endpoint answers with an empty text, and the action must still count as done.
    await run(submitQuestionnair({ 1: 'Yes' }));
    expect(calls[1].json).toEqual({ 1: 'Yes', user_email: 'a+b@x.in', source: 2 });
    // Sending the answers also takes the questions out of the store.
    expect(onBoarding()).toMatchObject({ type: 'SUBMIT_QUESTIONNAIR', questionnair: null });
  });

  // These replies all come with a good status, and the message or its absence decides. `ok`
  // verifies the number while `otp verification failed` does not; `contact details updated.` adds
  // it while `Taken` does not.
  test.each<[string, () => Thunk<Promise<unknown>>, Replies, object]>([
    [
      'code sent',
      () => GetWhatsUpOTP('9'),
      { otp_validation: { message: 'Sent' } },
      { whatUpOtpMessage: 'Sent' },
    ],
    [
      'wrong code',
      () => whatsUpNumberVerify('9', '1'),
      { otp_validation: { message: 'otp verification failed' } },
      { type: 'VERIFY_OTP_WHATSUP_FAIL', message: 'otp verification failed' },
    ],
    [
      'right code',
      () => whatsUpNumberVerify('9', '1'),
      { otp_validation: { message: 'ok' } },
      { type: 'VERIFY_OTP_WHATSUP_SUCCESS' },
    ],
    [
      'number added',
      () => addWhatsUpNumber('9'),
      { update_contact_detail: { message: 'contact details updated.' } },
      { type: 'ADD_WHATSUP_SUCCESS' },
    ],
    [
      'number refused',
      () => addWhatsUpNumber('9'),
      { update_contact_detail: { message: 'Taken' } },
      { type: 'ADD_WHATSUP_FAIL', message: 'Taken' },
    ],
    [
      'unknown referrer',
      () => validateReferralCode('X', 'T1'),
      { fetch_referral_user: { message: 'Invalid code' } },
      { type: 'VERIFY_REFERRAL_CODE_FAIL', message: 'Invalid code', referralCodeMessage: null },
    ],
    [
      'known referrer',
      () => validateReferralCode('X', 'T1'),
      { fetch_referral_user: { first_name: 'Asha' } },
      { referralCodeMessage: { first_name: 'Asha' } },
    ],
  ])('a check keeps the record and its outcome: %s', async (_, start, replies, outcome) => {
    // Sets a session token beside the record, as after a sign-in with an e-mail.
    store.dispatch(setTokenInStore('T1'));
    serve(replies);
    await run(start());
    // Unlike a refused sign-in, a failed check here must leave the registration in place, so the
    // partner can correct his entry and try again. `outcome` is spread last and adds what is
    // particular to the row.
    expect(onBoarding()).toMatchObject({ isRequesting: false, regData: { token: 'T1' }, ...outcome });
  });
});

test('without a registration record there is no questionnaire and no call', async () => {
  const calls = serve({});
  // An empty object and not undefined, which would read as a failed request and stop the
  // onboarding.
  expect(await run(getQuestionnair())).toEqual({});
  expect(calls).toEqual([]);
  // The request flag has to come down although nothing was sent.
  expect(onBoarding()).toMatchObject({ type: 'GET_QUESTIONNAIR', questionnair: null, isRequesting: false });
});
