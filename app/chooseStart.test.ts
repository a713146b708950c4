import { beginSignedIn, settle } from '../components/list/listTest';
import { storage } from '../platform/storage';
import { backend } from '../sample-backend/inProcess';
import { store } from '../store';
import { chooseStart } from './chooseStart';

jest.mock('../platform/http', () => jest.requireActual('../sample-backend/inProcess'));
jest.mock('../platform/device', () => ({ appVersion: '1.0.0' }));

test('the newest version is looked up while the sign-in waits, and anew with another try', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] }); // the lookup's patience would outlive the test
  const { control } = backend;
  beginSignedIn();
  await storage.set('userIntro', 'IntroComplete');
  store.dispatch({ type: 'VERIFY_OTP_SUCCESS', payload: { email: 'a@b.in' } });
  const answer = control.hold('getUserDetails', { status: 500 });
  const start = chooseStart(async () => void (control.version = '1.0.1'));
  await settle();
  expect(store.getState().app.trivona).toMatchObject({ type: 'VERSION_UPDATE_SUCCESS', is_update: false });
  answer();
  expect(await start).toBe('update');
});
