import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';
import { DeviceEventEmitter, Linking, Platform } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';
import { Provider } from 'react-redux';

import { staticUrl } from '../../config/staticUrl';
import { LOGIN_SUCCESS } from '../../features/auth/slices/user';
import { alert } from '../../platform/alert';
import type { WebPageProps } from '../../platform/WebPage';
import { downloadFile, isSentAsPdf } from '../../services/downloads';
import { store } from '../../store';
import { navigate, navigationRef } from '../../utils/navigation';
import { OWNER_KEY } from '../../utils/script';
import { NewWebView } from './NewWebView';
import { PaymentView } from './PaymentView';
import { WebViewScreen } from './WebViewScreen';

jest.mock('../../platform/alert');
jest.mock('../../services/downloads', () => ({ downloadFile: jest.fn(), isSentAsPdf: jest.fn() }));

let page: WebPageProps;
const handle = { goBack: jest.fn(), reload: jest.fn(), run: jest.fn() };
function MockPage({ ref, ...props }: WebPageProps) {
  useImperativeHandle(ref, () => handle);
  useEffect(() => {
    page = props;
  });
  return null;
}
jest.mock('../../platform/WebPage', () => ({ WebPage: (props: WebPageProps) => <MockPage {...props} /> }));

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const MOTOR = staticUrl.ORVEL_MOTOR_INSURANCE;
const SESSION = 'the session';
const PDF = 'https://files.in/quote.pdf';

function open(params: object, host = 'WebView') {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          {['Home', 'App', 'Notification', 'ZVAutoLoan'].map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
          <Stack.Screen name="WebView" component={WebViewScreen} />
          <Stack.Screen name="HealthWeb" component={NewWebView} />
          <Stack.Screen name="PaymentView" component={PaymentView} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigate(host, params));
}
const route = () => navigationRef.getCurrentRoute()?.name;
const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const load = (url: string, canGoBack = false) =>
  act(() => {
    page.onNavigate?.({ url, canGoBack });
    page.onLoad?.(url);
  });
const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(isSentAsPdf).mockResolvedValue(false);
});

test('only pages of our own sites get the session, each time they load', () => {
  open({ url: 'https://short.in/a', injectJs: SESSION });
  const given = [MOTOR, staticUrl.PAYMENT_URL, 'https://short.in/a', MOTOR].map((url) => {
    handle.run.mockClear();
    load(url);
    return handle.run.mock.calls.flat().includes(SESSION);
  });
  expect(given).toEqual([true, false, false, true]);
  expect(handle.run).toHaveBeenCalledWith(expect.stringContaining('viewport'));
  expect(page.firstScript).not.toContain(SESSION);
});

test('a stranger’s storage is emptied before the first page runs, but a page may leave something for the next', () => {
  const kept = new Map([['token', 'of another partner']]);
  const storage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    clear: () => kept.clear(),
    get length() {
      return kept.size;
    },
  };
  const start = (origin: string) =>
    new Function('localStorage', 'sessionStorage', 'location', page.firstScript!)(storage, storage, {
      origin,
      reload: jest.fn(),
    });
  open({ url: MOTOR });
  const fail = (url: string) => {
    load(url); // Android says so of such a page too
    fireEvent.press(render(page.failure!(jest.fn())).getByRole('button'));
  };
  fail(MOTOR);
  start(new URL(staticUrl.PAYMENT_URL).origin);
  expect(kept.has('token')).toBe(true);
  start(new URL(MOTOR).origin);
  expect([...kept.keys()]).toEqual([OWNER_KEY]);
  load(MOTOR);
  kept.clear();
  kept.set('quote', '17');
  fail(staticUrl.PAYMENT_URL);
  start(new URL(MOTOR).origin);
  expect([...kept.keys()]).toEqual(['quote']);
});

test('only pages of our own sites may use camera and microphone', async () => {
  open({ url: MOTOR });
  const film = (url: string) => {
    const MediaDevices = { prototype: { getUserMedia: async () => 'a film' } };
    const { origin } = new URL(url);
    const empty = { length: 0, getItem: () => null, setItem: () => {}, clear: () => {} };
    new Function('window', 'MediaDevices', 'location', 'localStorage', 'sessionStorage', page.firstScript!)(
      ...[{ MediaDevices }, MediaDevices, { origin, reload: () => {} }, empty, empty],
    );
    return MediaDevices.prototype.getUserMedia();
  };
  expect(await film(MOTOR)).toBe('a film');
  await expect(film(staticUrl.PAYMENT_URL)).rejects.toThrow('Permission denied');
});

test.each([
  [{ downloadQuotes: PDF }, [PDF]],
  [{ pdf: [PDF, 7] }, [PDF, false, 'POST', { 'content-type': 'application/json' }, { data: 7 }, true]],
  [{ downloadQuotes: 'file:///data/app' }, undefined],
  [{ downloadQuotes: '' }, undefined],
  [{ pdf: PDF }, undefined],
  [{ other: 1, pdf: [PDF, 7] }, undefined],
  ['{"pdf', undefined],
])('the order %j is followed for our own page alone', (order, download) => {
  open({ url: MOTOR });
  load(MOTOR);
  const text = typeof order === 'string' ? order : JSON.stringify(order);
  page.onMessage?.(text, 'https://evil.in');
  expect(downloadFile).not.toHaveBeenCalled();
  page.onMessage?.(text, MOTOR);
  expect(jest.mocked(downloadFile).mock.calls).toEqual(download ? [download] : []);
});

test('a document that no page can show is saved, but a stranger’s page may not save more', async () => {
  open({ url: 'https://short.in/a' });
  act(() => page.onNavigate?.({ url: PDF, canGoBack: false }));
  await act(async () => page.onDownload?.(PDF));
  expect(downloadFile).toHaveBeenCalledWith(PDF);
  expect(route()).toBe('Home');

  act(() => navigate('WebView', { url: 'https://short.in/a' }));
  load('https://short.in/a');
  expect(page.onDownload).toBeUndefined();
});

test('a PDF is shown, though the server would have it saved', async () => {
  jest.mocked(isSentAsPdf).mockResolvedValue(true);
  open({ url: PDF });
  await act(async () => page.onDownload?.(PDF));
  expect(page.onDownload).toBeUndefined();
  expect(route()).toBe('WebView');
  expect(downloadFile).not.toHaveBeenCalled();
});

test('an answer to a form that the server would have saved is never asked for by posting again', async () => {
  jest.mocked(isSentAsPdf).mockResolvedValue(true);
  open({ url: MOTOR, method: 'POST', body: { amount: 1 } });
  await act(async () => page.onDownload?.(MOTOR));
  expect(downloadFile).toHaveBeenCalledWith(MOTOR);
  expect(route()).toBe('Home');
});

test('"home" closes the page, also below another screen, and no other one', () => {
  open({ url: MOTOR });
  act(() => page.onMessage?.('home', staticUrl.PAYMENT_URL));
  expect(route()).toBe('WebView');
  act(() => navigate('Notification'));
  act(() => {
    page.onMessage?.('home', MOTOR);
    page.onMessage?.('home', MOTOR);
  });
  expect(names()).toEqual(['Home', 'Notification']);
});

test('links open in the page, in another app or not at all', async () => {
  open({ url: MOTOR });
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app'));
  const links = ['http://a.in', 'about:blank', 'tel:1', 'javascript:x', 'file:///x', 'blob:https://a.in/1'];
  expect(links.filter((url) => page.mayOpen?.(url))).toEqual(['http://a.in', 'about:blank']);
  await act(async () => {});
  expect(openURL.mock.calls).toEqual([['tel:1']]);
  const refused = ['Link cannot be opened.'];
  expect(jest.mocked(alert).mock.calls).toEqual([refused, refused, refused, ['Failed to open Link: no app']]);
});

test('a journey hands a payment to the payment apps, and nothing else that is dressed up as one', async () => {
  open({ url: MOTOR });
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openURL.mockClear();
  const intent = (scheme: string) => `intent://pay?pa=a@b&am=1#Intent;scheme=${scheme};package=com.pay;end`;
  const links = ['phonepe://pay?pa=a@b', intent('upi'), intent('file'), intent('https')];
  expect(links.filter((url) => page.mayOpen?.(url))).toEqual([]);
  await act(async () => {});
  expect(openURL.mock.calls).toEqual([['phonepe://pay?pa=a@b'], ['upi://pay?pa=a@b&am=1']]);
});

test.each([
  [{ url: 'javascript:alert(1)' }],
  [{}],
  [{ url: 'https://evil.in', method: 'POST', body: { token: 't' } }],
])('%j never opens', (params) => {
  open(params);
  expect(jest.mocked(alert).mock.calls).toEqual([['Link cannot be opened.']]);
  expect(route()).toBe('Home');
});

test('back steps through the pages while the screen is in front, then leaves', () => {
  open({ url: MOTOR });
  load(MOTOR, true);
  pressBack();
  expect(handle.goBack).toHaveBeenCalledTimes(1);
  act(() => navigate('Notification'));
  pressBack();
  expect([handle.goBack.mock.calls.length, route()]).toEqual([1, 'WebView']);
  load(MOTOR);
  pressBack();
  expect(route()).toBe('Home');
});

test('an iPhone’s swipe turns back a page too, and never breaks off a journey', () => {
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  const swipe = () => ({
    turnsPage: page.swipesBack,
    leaves: screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)?.props.gestureEnabled,
  });
  open({ url: MOTOR });
  expect(swipe()).toEqual({ turnsPage: false, leaves: true });
  load(MOTOR, true);
  expect(swipe()).toEqual({ turnsPage: true, leaves: false });
  act(() => navigate('WebView', { url: MOTOR, onBackToHome: true }));
  load(MOTOR, true);
  expect(swipe()).toEqual({ turnsPage: false, leaves: false });
  phone.restore();
});

test('a journey that ends at home leaves its pages at once', async () => {
  open({ url: MOTOR, onBackToHome: true });
  load(MOTOR, true);
  fireEvent.press(screen.getByRole('button', { name: 'Home' }));
  await waitFor(() => expect(route()).toBe('App'));
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  expect(handle.goBack).not.toHaveBeenCalled();
});

test('a form keeps its fields apart, whatever they hold', () => {
  const body = { token: 'a+b&c=d', name: "Asha O'Neil!", lead_source: 7 };
  open({ url: staticUrl.LIFE_SAVING, method: 'POST', body }, 'HealthWeb');
  expect(page).toMatchObject({
    method: 'POST',
    body: "token=a%2Bb%26c%3Dd&name=Asha+O'Neil!&lead_source=7",
  });
});

test('a portal page that the app has itself gives way to that screen, once, also below another one', () => {
  open({ url: staticUrl.Auto_Loan }, 'HealthWeb');
  const show = (url: string) => act(() => page.onNavigate?.({ url, canGoBack: true }));
  show(`${staticUrl.ZV_AUTO_LOAN_REDIRECT}/`);
  expect(route()).toBe('HealthWeb');
  act(() => navigate('Notification'));
  show(staticUrl.ZV_AUTO_LOAN_REDIRECT);
  show(staticUrl.ZV_AUTO_LOAN_REDIRECT);
  expect(names()).toEqual(['Home', 'ZVAutoLoan', 'Notification']);
});

test.each([
  ['ZV Cards', staticUrl.TRIVONA_URL_Cards, { zv_token: 'T' }],
  ['ZV Velmora', staticUrl.LIFE_URL_Cards, { token: 'T', is_partner_portal: 'true', is_app_user: 'true' }],
  ['ZV Loans', staticUrl.ZVLoan, { zv_token: 'T', username: `D'Souza "\n` }],
  [
    'ZV Kestro',
    staticUrl.Auto_Loan,
    {
      token: 'T',
      ta_token: 'T',
      ta_pos_code: 'SP1',
      userInfo: JSON.stringify({ first_name: `D'Souza "\n`, executive_code: 'SP1' }),
    },
  ],
  [' ZV Loans', staticUrl.TRIVONA_URL, { token: 'T', is_partner_portal: 'true', is_app_user: 'true' }],
])('"%s" opens its section, which learns of the partner once', (title, url, found) => {
  const user = { first_name: `D'Souza "\n`, executive_code: 'SP1', tp_tokens: { bx_token: 'other' } };
  store.dispatch({ type: LOGIN_SUCCESS, payload: { data: { token: 'T', user } } });
  open({ title }, 'PaymentView');
  expect(page.url).toBe(url);
  load(url);
  const kept = new Map<string, string>();
  const localStorage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  };
  const location = { origin: new URL(url).origin, reload: jest.fn() };
  const script = handle.run.mock.lastCall[0];
  for (let loads = 0; loads < 2; loads += 1)
    new Function('localStorage', 'location', script)(localStorage, location);
  expect(Object.fromEntries(kept)).toEqual(found);
  expect(location.reload).toHaveBeenCalledTimes(1);
});

test('back on the payment gateway leaves the site instead of paying again', () => {
  open({ title: 'ZV Health' }, 'PaymentView');
  load(`${staticUrl.PAYMENT_URL}?order=1`, true);
  pressBack();
  expect([handle.goBack.mock.calls.length, route()]).toEqual([0, 'Home']);
});
