import { Answer, send } from '../platform/http';
import { store } from '../store';
import * as types from '../store/common/types';
import { onAction } from '../store/listen';
import { showToast } from '../utils/toast';
import { dedicatedCall, fetchNotification, getZvAcademyUrl, notificationRead } from './common';

jest.mock('../platform/http', () => ({ ...jest.requireActual('../platform/http'), send: jest.fn() }));
jest.mock('../utils/toast', () => ({ showToast: jest.fn() }));

const answer = (status: number, body: unknown) =>
  jest.mocked(send).mockResolvedValueOnce(new Answer(status, JSON.stringify(body), () => null));
const common = () => store.getState().common;

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    'a page to open',
    { status: 1, data: { response_url: 'https://a.in' } },
    types.GET_ZVACADEMY_SUCCESS,
    null,
  ],
  [
    'reasons',
    { status: 0, error_code: 7, errors: { mobile: ['Unknown'] } },
    types.GET_ZVACADEMY_FAILED,
    'Unknown',
  ],
  ['no reason', { status: 0 }, types.GET_ZVACADEMY_FAILED, 'toast'],
])('the academy answers with %s', async (_, reply, type, told) => {
  store.dispatch({
    type: types.HIDE_MODAL,
    payload: { type: 'MESSAGE_BOX', props: {} },
  });
  answer(200, reply);
  const given = await store.dispatch(getZvAcademyUrl({ mobile: '9' }));
  const succeeded = type === types.GET_ZVACADEMY_SUCCESS;
  expect(given).toEqual(succeeded ? reply : undefined);
  expect(common()).toMatchObject({ type, isRequesting: false, zvAcademy: succeeded ? reply : null });
  expect(common().modal.props.message).toBe(told === 'Unknown' ? told : undefined);
  expect(showToast).toHaveBeenCalledTimes(told === 'toast' ? 1 : 0);
});

test('a read mark brings the new count, a failed one does not', async () => {
  answer(200, {});
  answer(200, { unread_count: 4 });
  const counted = new Promise<void>((resolve) => {
    onAction(types.NOTIFICATION_COUNT_SUCCESS, () => resolve());
  });
  await store.dispatch(notificationRead(12));
  await counted;
  expect(jest.mocked(send).mock.calls[0][0].url).toMatch(/pk=12$/);
  expect(common().notificationCount).toEqual({ unread_count: 4 });

  answer(500, {});
  await store.dispatch(notificationRead(12));
  expect(send).toHaveBeenCalledTimes(3);
});

test('a failed notification list takes the busy flag down', async () => {
  store.dispatch({ type: types.NOTIFICATION_LOADING_SHOW });
  answer(500, {});
  expect(await store.dispatch(fetchNotification())).toBeUndefined();
  expect(common().notificationLoading).toBe(false);
});

test('the support contacts are asked for with an empty JSON text', async () => {
  answer(200, [{ name: 'Asha' }]);
  await store.dispatch(dedicatedCall());
  expect(jest.mocked(send).mock.calls[0][0].body).toBe('""');
  expect(common().managerData).toEqual([{ name: 'Asha' }]);
});
