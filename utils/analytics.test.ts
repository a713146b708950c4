import { logEvent } from '../platform/analytics';
import { log } from '../platform/log';
import { ZVFirebase } from './analytics';

jest.mock('../platform/analytics', () => ({ logEvent: jest.fn(async () => {}) }));

test('an event reaches the service whole, and the log by its name alone', () => {
  const line = jest.spyOn(log, 'info').mockImplementation(() => {});
  jest.mocked(logEvent).mockRejectedValueOnce(new Error('the service is off'));
  const params = { userId: '9876543210', userEmail: 'ravi@example.in' };
  ZVFirebase.shootEvent('AdvisorTommorow', params);
  expect(logEvent).toHaveBeenLastCalledWith('AdvisorTommorow', params);
  expect(line).toHaveBeenLastCalledWith('Logging event AdvisorTommorow on firebase');
});
