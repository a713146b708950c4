import { reply, serve } from '../platform/__mocks__/server';
import { isConnected } from '../platform/network';
import { store } from '../store';
import { onAction } from '../store/listen';
import { LOGOUT } from '../store/session';
import { connectToasts } from '../utils/toast';
import { request } from './request';
import { zovimoV1ApiRouter } from './router';
import { BUSY_RESETS, onSessionExpired } from './wrapper';

jest.mock('../platform/http');
jest.mock('../platform/network', () => ({ isConnected: jest.fn(async () => true) }));
const toast = jest.fn();
connectToasts(toast);

const EXPIRED = 'Seems like your session has expired. Please logout and Login again to continue';
const ask = (extra = {}) =>
  store.dispatch(request({ call: () => zovimoV1ApiRouter('getUserDetails'), success: 'GOOD', ...extra }));
const shownMessage = async () => {
  await jest.advanceTimersByTimeAsync(0);
  return store.getState().common.modal.props.message;
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: LOGOUT });
  toast.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  [404, {}, '404 Not Found'],
  [500, 'broken', 'Internal Server Error'],
  [502, {}, 'Something went wrong'],
  [504, {}, 'Gateway Time-out'],
  [400, { email: [{ first: 'Enter a valid e-mail' }] }, 'Enter a valid e-mail'],
  [403, '<h1>No</h1>', '403: Request Restricted'],
  [401, ['default'], '401: Request Restricted'],
  [418, { status: 'TEAPOT' }, 'TEAPOT Internal Server Error'],
  [503, '<h1>Busy</h1>', '503 Internal Server Error'],
  [400, { code: 7 }, undefined],
  [418, { detail: 'hidden' }, undefined],
])('tells of status %s with %j', async (status, body, message) => {
  serve({ me: reply(body, status) });
  const dispatched: string[] = [];
  const stops = [...new Set(BUSY_RESETS)].map((type) => onAction(type, () => dispatched.push(type)));
  expect(await ask()).toBeUndefined();
  stops.forEach((stop) => stop());

  expect(await shownMessage()).toBe(message);
  expect(dispatched).toEqual(BUSY_RESETS);
  expect(store.getState().common.isLoading).toBe(false);
  // Nothing that the partner started ends in silence.
  expect(toast).toHaveBeenCalledTimes(message ? 0 : 1);
});

test('no answer and no connection are told apart, and what the app began by itself fails in silence', async () => {
  serve({});
  await ask();
  expect(toast).toHaveBeenCalledWith({ type: 'error', text1: 'Internet Unavailable' });
  await ask({ isBackground: true });
  expect(toast).toHaveBeenCalledTimes(1);
  serve({ me: reply({}, 500) });
  await ask({ isBackground: true });
  expect(await shownMessage()).toBeUndefined();
  serve({ me: reply(['Closed today'], 400) });
  await ask({ isBackground: true });
  expect(await shownMessage()).toBe('Closed today');
  expect(toast).toHaveBeenCalledTimes(1);

  jest.mocked(isConnected).mockResolvedValue(false);
  await ask();
  await ask();
  expect(await shownMessage()).toBe('Internet Unavailable');
  jest.mocked(isConnected).mockResolvedValue(true);
});

test('a reply without a record counts as a failure, unless nothing is read from it', async () => {
  const good = jest.fn();
  const stop = onAction('GOOD', good);
  serve({ me: reply('<html>') });
  expect(await ask()).toBeUndefined();
  // The caller's own handling comes first.
  expect(store.getState().common.modal.props.message).toBeUndefined();
  expect(await shownMessage()).toBe('Something went wrong');
  expect(good).not.toHaveBeenCalled();
  await ask({ ignoresReply: true });
  expect(good).toHaveBeenCalledTimes(1);
  stop();
});

test.each([
  ['null', reply(null)],
  ['no body', reply('')],
  ['status 204', reply('', 204)],
])('%s is an answer to a question, and to a change only where it has a meaning', async (_, nothing) => {
  serve({ me: nothing });
  const change = { call: () => zovimoV1ApiRouter('updateUserDetails') };
  expect(await ask()).toEqual({});
  expect(await ask(change)).toBeUndefined();
  for (const steps of [{}, change]) expect(await ask({ ...steps, nullMeans: [] })).toEqual([]);
});

test('a reply that a slice cannot take is a failure like any other', async () => {
  serve({ me: {} });
  const failure = jest.fn();
  const success = () => {
    throw new TypeError('no list');
  };
  expect(await ask({ success, failure })).toBeUndefined();
  expect(failure).toHaveBeenCalledTimes(1);
  expect(toast).toHaveBeenCalledWith({ type: 'error', text1: 'Something went wrong' });
});

test('an expired session ends once, the partner is told, and late answers do nothing', async () => {
  const expired = jest.fn(() => void store.dispatch({ type: LOGOUT }));
  onSessionExpired(expired);
  serve({ me: reply({ detail: [EXPIRED] }, 401) });
  const seen = jest.fn();
  const stop = onAction('PROFILE_FAILED', seen);
  await Promise.all([1, 2, 3, 4, 5, 6, 7].map(() => ask()));
  expect(expired).toHaveBeenCalledTimes(1); // the first ends the session, the other six answers are late
  expect(await shownMessage()).toBe(EXPIRED);
  expect(seen).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
  stop();
  onSessionExpired(() => {});
});
