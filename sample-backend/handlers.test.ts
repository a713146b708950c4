import {
  amsApiRouter,
  authApiRouter,
  transactionsApiRouter,
  trivonatransactionsApiRouter,
  zovimoV1ApiRouter,
} from '../api/router';
import { store } from '../store';
import { backend } from './inProcess';

jest.mock('../platform/http', () => jest.requireActual('./inProcess'));

const { control, db, signIn } = backend;
const signInApp = (key?: string) => {
  const session = signIn(key);
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
  return session.user;
};

beforeEach(() => control.reset());

it('signs in by password, and by a code that was sent and is good once', async () => {
  const login = (request_param: string, password: string, otp: string) =>
    authApiRouter('user_login', { request_param, password, otp });
  const { password, code } = db.secrets;
  expect(await login('certified@example.in', btoa(password), '')).toMatchObject({ status: 'SUCCESS' });
  expect(await login('certified@example.in', btoa('wrong'), '')).toHaveProperty('Error_Code');
  expect(await login('9000000002', '', code)).toHaveProperty('Error_Code');
  expect(await authApiRouter('resend_otp', { request_param: '9000000002', login: true })).toEqual(
    expect.objectContaining({ is_otp_sent: true }),
  );
  expect(await login('9000000002', '', code)).toMatchObject({ status: 'SUCCESS' });
  expect(await login('9000000002', '', code)).toHaveProperty('Error_Code');
});

it('takes a free number from sign-up to a partner with e-mail and password', async () => {
  const mobile = '9811111111';
  expect(await authApiRouter('reg_mobile', { mobile, full_name: 'Asha Rani' })).toMatchObject({
    registered: false,
  });
  const reply = await authApiRouter('verify_otp', { auth_param: mobile, otp_token: db.secrets.code });
  expect(reply).toMatchObject({ status: 'SUCCESS', email: null, first_name: 'Asha' });
  await zovimoV1ApiRouter('sync_profile', { mobile, email: 'Asha@example.in', password: 'New1@pass' });
  const again = { request_param: 'asha@example.in', password: btoa('New1@pass'), otp: '' };
  expect(await authApiRouter('user_login', again)).toMatchObject({ email: 'asha@example.in' });
});

it('pages and filters a list, of the length that a test sets', async () => {
  const { executive_code } = signInApp();
  const keys = [
    ...['coverage_type', 'page', 'day', 'business_type', 'insurer_name', 'payment_status', 'custom_dates'],
    ...['customer_name', 'policy_number', 'registration_number'],
  ];
  const none = Object.fromEntries(keys.map((key) => [key, '']));
  const ask = (params = {}) =>
    transactionsApiRouter('getTwoWheelerTransaction', {}, { ...none, executive_code, ...params });
  const first = await ask();
  expect(first).toMatchObject({ count: 25, current: 1, total_pages: 3, next: expect.any(String) });
  const last = await ask({ page: 3 });
  expect([last.results.length, last.next]).toEqual([5, null]);

  const [{ customer_name, vehicle_number, insurer_id }] = first.results;
  expect((await ask({ registration_number: vehicle_number.toLowerCase() })).results).toEqual([
    first.results[0],
  ]);
  const named = await ask({
    customer_name: customer_name.replace(' ', ','),
    insurer_name: `${insurer_id},99`,
  });
  expect(named.results).toContainEqual(first.results[0]);
  expect((await ask({ day: 7 })).count).toBe(2);

  control.setRows('getTwoWheelerTransaction', 2000);
  control.pageSize = 50;
  expect(await ask({ page: 40 })).toMatchObject({ count: 2000, next: null });
});

it('keeps what a partner changes, for him alone', async () => {
  signInApp();
  const unread = async () => (await zovimoV1ApiRouter('notification_count')).unread_count;
  const [{ id }] = await zovimoV1ApiRouter('get_notification');
  const before = await unread();
  await zovimoV1ApiRouter('read', {}, { notificationid: id });
  expect(await unread()).toBe(before - 1);
  await authApiRouter('updateInstapay', { instant_payout: true });
  expect(await amsApiRouter('getAmsUserProfileDetails')).toMatchObject({ instant_payout_status: true });

  signInApp('uncertified');
  expect(await unread()).toBe(before);
  expect(await amsApiRouter('getAmsUserProfileDetails')).toMatchObject({ instant_payout_status: false });
  const query = {
    customer_name: '',
    page: 1,
    date: '',
    plan_name: '',
    members: '',
    coverage: '',
    age: '0,45',
  };
  expect(
    (await trivonatransactionsApiRouter('getZVHealthTransaction', {}, query)).total_records,
  ).toBeLessThan(25);
});
