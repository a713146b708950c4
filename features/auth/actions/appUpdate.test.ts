/*
 * Checks `appUpdate` against prepared replies, with the installed version fixed at 1.10.0. The
 * table covers the order of versions and unusable replies; the last test covers a server that
 * stays silent.
 */
import { reply, type Replies, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { appUpdate } from './appUpdate';

jest.mock('../../../platform/http');
jest.mock('../../../platform/device', () => ({ appVersion: '1.10.0' }));

beforeEach(() => void jest.useFakeTimers());

const announced = (version: unknown) => ({ appupdate: { curent_version: version } });

test.each<[string, Replies, boolean]>([
  ['the same version', announced('1.10.0'), false],
  ['the same, written shorter', announced('1.10'), false],
  ['an older version that sorts behind', announced('1.9.9'), false],
  ['a newer version', announced('1.11'), true],
  ['a newer version that sorts before', announced('1.10.0.1'), true],
  ['an unreadable version', announced('2.0-beta'), false],
  ['no version', { appupdate: {} }, false],
  ['a page', { appupdate: '<html>' }, false],
  ['an error', { appupdate: reply('', 500) }, false],
  ['nothing', {}, false],
])('an update is needed only for a newer version: %s', async (_, replies, expected) => {
  serve(replies);
  expect(await store.dispatch(appUpdate())).toBe(expected);
  // After a failure, too, the store has to end with an answer and without a request under way.
  expect(store.getState().app.trivona).toMatchObject({
    type: 'VERSION_UPDATE_SUCCESS',
    is_update: expected,
    isRequesting: false,
  });
});

test('a silent site does not hold up the start', async () => {
  // This promise never settles, so only the pause of 5000 ms can end the race.
  serve({ appupdate: () => new Promise(() => {}) });
  const answer = store.dispatch(appUpdate());
  await jest.advanceTimersByTimeAsync(5000);
  expect(await answer).toBe(false);
});
