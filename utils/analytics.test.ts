import { logEvent } from '../platform/analytics';
import { log } from '../platform/log';
import { ZVFirebase } from './analytics';

jest.mock('../platform/analytics', () => ({ logEvent: jest.fn(async () => {}) }));

test('an event reaches the service untouched, and the log without what the partner typed', () => {
  const line = jest.spyOn(log, 'info').mockImplementation(() => {});
  jest.mocked(logEvent).mockRejectedValueOnce(new Error('the service is off'));
  const cases = [
    { params: undefined, logged: '' },
    { params: { username: 'ZV1234', lob: undefined }, logged: '{"username":"ZV1234"}' },
    { params: { username: null }, logged: '{"username":null}' },
    { params: { userId: '9876543210', userEmail: 'ravi' }, logged: '{"userId":"***","userEmail":"***"}' },
  ];
  for (const { params, logged } of cases) {
    ZVFirebase.shootEvent('AdvisorTommorow', params);
    expect(logEvent).toHaveBeenLastCalledWith('AdvisorTommorow', params);
    expect(line).toHaveBeenLastCalledWith(`Logging event AdvisorTommorow on firebase with params ${logged}`);
  }
});
