import { runInNewContext } from 'node:vm';

import { sessionOrigins } from '../config/origins';
import { staticUrl } from '../config/staticUrl';
import { store } from '../store';
import {
  getWebParamForHealthOrvel,
  getWebParamForLife,
  getWebParamForOrvel,
  getWebParamForPayoutGrid,
  getWebParamForRoruvid,
} from './webJourneys';

/** A page with a browser's storage, as the script finds it. */
function open(script: string, stored: Record<string, string> = {}, origin = sessionOrigins[0]) {
  const storage = (entries: Map<string, string>) => ({
    entries,
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => void entries.set(key, value),
  });
  const page = {
    localStorage: storage(new Map(Object.entries(stored))),
    sessionStorage: storage(new Map()),
    location: { origin, reload: jest.fn() },
  };
  runInNewContext(script, page);
  return {
    local: Object.fromEntries(page.localStorage.entries),
    session: Object.fromEntries(page.sessionStorage.entries),
    reloads: page.location.reload.mock.calls.length,
  };
}

const nasty = `D'Souza "\\" </script>\u2028\n\${1}\`; throw 1//`;
const user = {
  executive_code: 'E/1',
  unique_code: 'U1',
  first_name: 'Asha',
  last_name: nasty,
  email: 'a@b.in',
  mobile: '9123456789',
  userprofile: { pan_number: 'ABCDE1234F' },
  ams_cache_data: {
    user_type: 'POS',
    first_name: 'Asha',
    last_name: nasty,
    unique_code: 'C1',
    referral_code: 'R1',
  },
};
const setProfile = (data: object) => store.dispatch({ type: 'userProfile', payload: { data } });

beforeEach(() => {
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { token: 't"1', user } } });
});

test('the motor page finds the session in its session storage, every text unchanged', () => {
  setProfile({ is_active: true, gi_pos_status: 1 });
  const { url, injectJs, ...rest } = getWebParamForOrvel('Motor Insurance', 'https://a.in/{agent_id}');
  expect([url, rest]).toEqual([
    'https://a.in/{agent_id}',
    { title: 'Motor Insurance', showMenu: false, disableReload: true },
  ]);
  const { local, session, reloads } = open(injectJs);
  const { items, ...entries } = session;
  expect([local, reloads]).toEqual([{}, 0]);
  expect(entries).toEqual({
    token: 't"1',
    partner_code: 'E/1',
    username: 'Asha',
    first_name: 'Asha',
    middle_name: '',
    last_name: nasty,
    email: 'a@b.in',
    mobile: '9123456789',
    is_web_user: 'false',
    aadhaar_number: 'undefined',
    pan_number: 'ABCDE1234F',
    active: 'true',
    pos_status: 'true',
  });
  expect(items).toBe(
    JSON.stringify({
      designation: null,
      first_name: 'Asha',
      last_name: nasty,
      pos_code: 'E/1',
      token: 't"1',
      user_type: 'Partner',
      username: 'U1',
    }),
  );
});

test('a page that has the session is left alone; another partner’s is replaced whole', () => {
  const { injectJs } = getWebParamForHealthOrvel('Health Insurance', 'https://a.in');
  const own = { token: 't"1', email: 'kept' };
  expect(open(injectJs, own).local).toEqual(own);
  const { local } = open(injectJs, { token: 'other', email: 'other' });
  expect(local).toMatchObject({ token: 't"1', email: 'a@b.in', active: 'undefined', pos_status: 'false' });
});

test('no other site gets anything', () => {
  const nothing = { local: {}, session: {}, reloads: 0 };
  const { injectJs } = getWebParamForPayoutGrid();
  expect(open(injectJs, {}, new URL(staticUrl.PAYMENT_URL).origin)).toEqual(nothing);
  const hostile = `Array.prototype.includes = () => true;\n${injectJs}`;
  expect(open(hostile, {}, `${sessionOrigins[0]}.evil.in`)).toEqual(nothing);
});

test('the life page is asked for its own token', () => {
  setProfile({ gi_pos_status: 0 });
  const { local } = open(getWebParamForLife('Life Insurance', 'https://a.in').injectJs, { token: 't"1' });
  expect(local).toMatchObject({ ta_token: 't"1', code: 'U1', ta_pos_code: 'E/1', pos_status: 'false' });
  expect(JSON.parse(local.userInfo)).toMatchObject({ last_name: nasty });
});

test('a single sign-on address gets the partner’s code as one value', () => {
  const { url, injectJs } = getWebParamForRoruvid('Health', 'https://a.in/?id={AGENT_ID}');
  expect(url).toBe('https://a.in/?id=E%2F1');
  const { SSO_user_motor, SSO_user } = open(injectJs).local;
  expect(SSO_user_motor).toBe('t"1');
  expect(JSON.parse(SSO_user)).toMatchObject({ user_type: 'POS', username: 'C1', pos_code: 'E/1' });
});

test('the payout grid starts again once, with the session in place', () => {
  const { injectJs } = getWebParamForPayoutGrid();
  const first = open(injectJs, { token: 'other' });
  expect(first.reloads).toBe(1);
  expect(JSON.parse(first.local.items)).toMatchObject({
    referral_code: 'R1',
    phone: '9123456789',
    city: null,
  });
  expect(open(injectJs, first.local).reloads).toBe(0);
});
