import { zovimoV1ApiRouter } from '../api/router';
import { pushToken } from '../platform/push';
import { store } from '../store';
import { LOGOUT } from '../store/session';
import { pause } from '../utils/pause';
import { updateDeviceInfoOnBackend } from './device';

jest.mock('../api/router', () => ({ zovimoV1ApiRouter: jest.fn() }));
jest.mock('../platform/device', () => ({ uniqueId: async () => 'device-1', model: 'Phone' }));
jest.mock('../platform/push', () => ({ pushToken: jest.fn(async () => 'push-token') }));
const call = jest.mocked(zovimoV1ApiRouter);

const outcomeOf = async (isActive: boolean, meanwhile = () => {}) => {
  const callback = jest.fn();
  const done = updateDeviceInfoOnBackend(isActive, callback);
  meanwhile();
  await jest.advanceTimersByTimeAsync(3000);
  await done;
  expect(callback).toHaveBeenCalledTimes(1);
  return callback.mock.calls[0][0];
};

beforeEach(() => {
  jest.useFakeTimers();
  call.mockReset().mockResolvedValue({ ok: true });
  store.dispatch({ type: LOGOUT });
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { token: 'sign-in' } } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: 'service' } });
});

test('registers the device with the service token, or with that of the partner’s record', async () => {
  expect(await outcomeOf(true)).toEqual({ ok: true });
  const body = { app: 1, model: 'Phone', gcm_id: 'push-token', device_id: 'device-1', platform: 2 };
  expect(call).toHaveBeenLastCalledWith(
    'updateDeviceDetail',
    expect.objectContaining({ ...body, is_active: true, is_last_launched: true }),
    {},
    false,
    { Authorization: 'Token service' },
  );

  store.dispatch({ type: 'user:updateUser', payload: { user: { token: 'own' } } });
  await outcomeOf(false);
  expect(call.mock.lastCall?.[1]).toMatchObject({ is_active: false });
  expect(call.mock.lastCall?.[4]).toEqual({ Authorization: 'Token own' });
});

test('a logout never hangs on a push service or a server that refuses or is silent', async () => {
  const failure = new Error('No service');
  jest.mocked(pushToken).mockRejectedValueOnce(failure);
  expect(await outcomeOf(false)).toBe(failure);
  jest.mocked(pushToken).mockReturnValueOnce(new Promise(() => {}));
  expect(await outcomeOf(false)).toBeInstanceOf(Error);
  expect(call).not.toHaveBeenCalled();

  call.mockRejectedValueOnce(failure);
  expect(await outcomeOf(false)).toBe(failure);
});

test('a registration waits for a push service that is slow', async () => {
  jest.mocked(pushToken).mockReturnValueOnce(pause(20_000).then(() => 'slow-token'));
  const done = updateDeviceInfoOnBackend(true);
  await jest.advanceTimersByTimeAsync(20_000);
  await done;
  expect(call.mock.lastCall?.[1]).toMatchObject({ gcm_id: 'slow-token' });
});

test('does not register the device of a partner who has left meanwhile', async () => {
  await outcomeOf(true, () => store.dispatch({ type: LOGOUT }));
  expect(call).not.toHaveBeenCalled();
});
