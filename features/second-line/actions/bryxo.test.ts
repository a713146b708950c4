import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { LOGOUT } from '../../../store/session';
import {
  getBXFloat,
  getBxKycDetail,
  getKycTransaction,
  OTP_SENT,
  submitEmail,
  submitGenerateOtp,
  submitLogin,
  submitRegister,
  submitVerifyOtp,
} from './bryxo';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { db, control } = backend;
const { user } = db.find('certified')!;
const bryxo = () => store.getState().app.bryxo;
const message = () => store.getState().common.message;
const registration = {
  email: user.email!,
  mobile: user.mobile,
  aadhaar_number: '999900001001',
  pan_number: 'ABCPS1001K',
  is_tnc_accepted: true,
  password: '123456',
  additional_detail: {},
};

test('a partner enrolls, verifies himself, and after a logout his sign-in gives him the account back', async () => {
  expect(await store.dispatch(getBxKycDetail())).toBeUndefined();
  expect(await store.dispatch(submitRegister(registration))).toHaveProperty('token');
  expect(await store.dispatch(submitRegister(registration))).toBeUndefined();

  await store.dispatch(submitEmail({ email: user.email! }));
  await store.dispatch(submitGenerateOtp({ mobile: user.mobile }));
  expect(message()).toBe(OTP_SENT);
  await store.dispatch(submitVerifyOtp({ mobile: user.mobile, otp: 'wrong' }));
  expect(message()).toBe(OTP_SENT);
  await store.dispatch(submitVerifyOtp({ mobile: user.mobile, otp: db.secrets.code }));

  store.dispatch({ type: LOGOUT });
  expect(bryxo()).not.toHaveProperty('getkyc');
  expect(await store.dispatch(submitLogin({ username: user.email!, password: '000000' }))).toBeUndefined();
  await store.dispatch(submitLogin({ username: user.email!, password: '123456' }));
  expect(message()).toBeNull();
  await store.dispatch(getBxKycDetail());
  expect(bryxo().getkyc).toMatchObject({
    is_email_verified: true,
    is_mobile_verified: true,
    is_pan_verified: false,
  });

  await store.dispatch(getBXFloat());
  await store.dispatch(getKycTransaction(3));
  expect(control.calls.at(-1)?.params).toEqual({ page: '3' });
  expect(bryxo()).toMatchObject({ float: { balance: 12_499.6 }, transactions: { current: 3, next: null } });
});

test('a code that was sent counts as sent, whatever the answer says', async () => {
  for (const body of [null, 'Sent', []]) {
    control.fail('otpGenerate', 200, body);
    expect(await store.dispatch(submitGenerateOtp({ mobile: user.mobile }))).toBeDefined();
  }
});

test('a dead token of an old sign-in gives way to the one on the record', async () => {
  store.dispatch({ type: LOGOUT });
  const { token } = (await store.dispatch(submitLogin({ username: user.email!, password: '123456' })))!;
  store.dispatch({ type: 'login', payload: { login: { token: 'dead' } } });
  const session = backend.signIn();
  const partner = { ...session.user, tp_tokens: { bx_token: token } };
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { ...session, user: partner } } });
  expect(await store.dispatch(getBxKycDetail())).toHaveProperty('email');
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().common.modal.type).not.toBe('MESSAGE_BOX');

  // Without a good one the partner must find the way to the sign-in, not his last transactions.
  store.dispatch({
    type: 'user:updateUser',
    payload: { user: { ...partner, tp_tokens: { bx_token: 'dead' } } },
  });
  expect(await store.dispatch(getBxKycDetail())).toBeUndefined();
  expect(bryxo().getkyc).toBeUndefined();
});
