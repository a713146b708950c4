import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { asked, beginSignedIn } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { LOGOUT } from '../../../store/session';
import type { GameClosed } from '../slices/loyalty';
import { createCoverage } from './coverage';
import { getRemainingDuration } from './getRemainingDuration';
import { SpinScreen } from './SpinScreen';
import { useGame } from './useGame';
import { SpinExpired } from './waitingViews';
import { labelLines, targetAngle, winnerAt } from './wheel';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const after = (ms: number) => new Date(Date.now() + ms).toISOString();
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

test.each([
  [DAY + 2 * HOUR + 3 * MINUTE + 4 * SECOND, '01 Day : 02 Hrs : 03  Mins'],
  [5 * HOUR + 7 * SECOND, '05 Hrs : 07 Sec'],
  [MINUTE + SECOND, '01  Min : 01 Sec'],
  [2 * DAY + 3 * HOUR, '02 Days : 03 Hrs : '],
  [DAY + 5 * SECOND, '01 Day : '],
  [HOUR, '01 Hr : '],
  [500, 0],
  [-500, 0],
  [-1500, ''],
  [-2 * DAY, ''],
])('%i ms before a game opens the countdown reads "%s"', (left, shown) => {
  expect(getRemainingDuration(after(left))).toBe(shown);
});

test('the waiting view tells its owner when it shows and when the time is over, also if that was missed', async () => {
  const onOver = jest.fn();
  const view = (left: number) => <SpinExpired expiryTime={after(left)} onRemainingTime0={onOver} />;
  render(view(5500));
  expect(onOver).toHaveBeenCalledTimes(1);
  await wait(SECOND);
  expect(screen.getByText('04 Sec')).toBeTruthy();
  await wait(3 * SECOND);
  expect(onOver).toHaveBeenCalledTimes(1);
  await wait(4 * SECOND);
  expect(onOver).toHaveBeenCalledTimes(2);

  screen.rerender(view(HOUR));
  await wait(SECOND);
  jest.setSystemTime(Date.now() + DAY); // the app slept
  await wait(SECOND);
  expect(onOver).toHaveBeenCalledTimes(3);
  expect(screen.queryByText(/Sec|Min|Hr/)).toBeNull();
});

test.each<[what: string, closedUntil: number, times: number[], lost?: number]>([
  ['opens a second after its time', 5 * SECOND, [0, 6]],
  ['is not reached when its time has come', 5 * SECOND, [0, 6, 16, 26], 2],
  ['would open before the countdown has begun', 1500, [0, 2.5]],
  ['stays closed long after its time', -MINUTE, [0, 10, 20, 30, 40, 50]],
])('a game that %s', async (_what, closedUntil, times, lost = 0) => {
  const expiry_time = after(closedUntil);
  const begin = Date.now();
  const asked: number[] = [];
  const getGame = () => async (): Promise<string[] | GameClosed | undefined> => {
    asked.push(Math.round((Date.now() - begin) / 100) / 10);
    if (asked.length > 1 && asked.length <= 1 + lost) return undefined;
    return closedUntil > 0 && Date.now() > Date.parse(expiry_time) ? ['open'] : { expiry_time };
  };
  const { result } = renderHook(() => useGame(getGame), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await wait(0);
  if (closedUntil === 5 * SECOND) {
    await wait(4500);
    act(() => result.current.reopen());
  }
  await wait(2 * MINUTE);
  expect(asked).toEqual(times);
  expect(result.current.rows).toEqual(closedUntil > 0 ? ['open'] : undefined);
});

test.each([
  [1, 0, 3000, 1445, 0],
  [8, 0, 3000, 1445, 0],
  [8, 2, 10_000, 3875, 2],
  [65, 64, 3000, 1445 - (64 * 360) / 65, 64],
  [8, 0, 2500, 1265, 4],
])('a wheel of %i that is to stop at %i after %i ms', (count, winner, duration, angle, found) => {
  expect(targetAngle(winner, count, duration)).toBe(angle);
  expect(winnerAt(angle, count)).toBe(found);
});

test.each([
  ['50 Coins', ['50 Coins']],
  ['Better Luck Next Time', ['Better Luck Next    ', 'Time']],
  ['Incomprehensibilities', [' '.repeat(20), ' '.repeat(19), ' '.repeat(16), ' '.repeat(12)]],
  ['A gift card of ₹250 for travel bags', ['A gift card of ₹250 ', 'for travel bags']],
])('the label "%s"', (name, lines) => expect(labelLines(name)).toEqual(lines));

test('a card shows itself after more than a tenth of its cells, each counted once', () => {
  const scratch = createCoverage(160, 180, 25);
  const shares = [10, 10, 30, 60, 80, 110, 500].map((x) => scratch(x, -5));
  expect(shares.map((share) => share > 10)).toEqual([false, false, false, false, false, false, true]);
  const exact = createCoverage(125, 250, 25);
  expect([0, 25, 50, 75, 100].map((x) => exact(x, 0)).at(-1)).toBe(10);
});

const openWheel = async (prepare = () => {}) => {
  beginSignedIn();
  prepare();
  const navigation = { isFocused: () => true, addListener: () => () => {} };
  render(
    <Provider store={store}>
      <NavigationContext value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}>
        <NavigationRouteContext value={{ key: 'own', name: 'SpinScreen' }}>
          <SpinScreen />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  );
  await wait(100);
};

const play = () => fireEvent.press(screen.getByRole('button', { name: 'Play' }));

test.each([
  [
    'logs out',
    () => {
      act(() => void store.dispatch({ type: LOGOUT }));
      screen.unmount();
      beginSignedIn();
    },
    0,
  ],
  ['leaves', () => screen.unmount(), 1],
  ['stays', () => {}, 1],
])('a partner who %s while the wheel turns', async (_what, leave, prizes) => {
  await openWheel();
  play();
  await wait(SECOND);
  leave();
  await wait(10 * SECOND);
  expect(asked('submitSpin')).toHaveLength(prizes);
});

test.each([[[]], [null]])('with %j for a wheel the partner hears that he has no turn', async (nothing) => {
  await openWheel(() => backend.control.fail('spinData', 200, nothing, Infinity));
  expect(screen.getByText('Daily Limit of spins exhausted!')).toBeTruthy();
});

test('a refused prize is not announced, and the game is asked for anew', async () => {
  await wait(MINUTE); // the tests above have used today's turns
  await openWheel();
  backend.control.fail('submitSpin', 400, { detail: ['No spins left for today.'] });
  play();
  await wait(10 * SECOND);
  expect(screen.queryByText('Redeem Offer')).toBeNull();
  await wait(100);
  expect(asked('spinData')).toHaveLength(2);
  play();
  await wait(10 * SECOND);
  expect(screen.getByText('Redeem Offer')).toBeTruthy();
});
