import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { changeFilterTabs } from '../../features/home/slices/sales';
import { serve } from '../../platform/__mocks__/server';
import { alert } from '../../platform/alert';
import { store } from '../../store';
import { LOGOUT } from '../../store/session';
import { TopTabBar } from './TopTabBar';

jest.mock('../../platform/http');
jest.mock('../../platform/alert', () => ({ alert: jest.fn() }));

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(500)));
const selected = () => store.getState().app.sales.selectedFilterTab;

let calls: ReturnType<typeof serve>;
/** The days that each request since the last look was for. */
const asked = () =>
  calls
    .splice(0)
    .map(({ url }) => ['start', 'end'].map((side) => RegExp(`${side}_?date=([^&]*)`, 'i').exec(url)?.[1]));

async function open(today: string) {
  jest.useFakeTimers({ now: new Date(`${today}T10:00:00`) });
  calls = serve({});
  render(
    <Provider store={store}>
      <TopTabBar />
    </Provider>,
  );
  await settle();
}
beforeEach(() => void store.dispatch({ type: LOGOUT }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2024-03-01', '01/03/2024', '01/02/2024'],
  ['2024-03-31', '01/03/2024', '29/02/2024'],
  ['2025-03-31', '01/03/2025', '28/02/2025'],
])('on %s this month begins on %s and the last one on %s', async (today, thisMonth, lastMonth) => {
  await open(today);
  const end = today.split('-').reverse().join('/');
  expect(asked()[0]).toEqual([thisMonth, end]);
  press('Last Month');
  expect(selected().id).toBe(3);
  await settle();
  expect(asked()[0]).toEqual([lastMonth, end]);
});

test('a custom period takes both days, and each service gets them in its own form', async () => {
  store.dispatch(changeFilterTabs(3));
  await open('2024-04-10');
  asked();
  press('Custom');
  await settle();
  press('Previous month');
  press('5 March 2024');
  press('Apply');
  expect(alert).toHaveBeenCalledWith('', 'Please select start date and end date');
  press('Cancel');
  await settle();
  expect([selected().id, asked()]).toEqual([3, []]);

  press('Custom');
  await settle();
  press('End Date');
  press('Previous month');
  press('20 March 2024');
  expect(screen.getByRole('radio', { name: '21 March 2024' })).toBeDisabled();
  press('5 March 2024');
  press('Apply');
  expect(selected()).toEqual({ id: 4, startDate: '05/03/2024', endDate: '20/03/2024' });
  await settle();
  const days = ['05/03/2024', '20/03/2024'];
  expect(asked()).toEqual([days, days, days, ['03/05/2024', '03/20/2024'], ['2024-03-05', '2024-03-20']]);
  expect(screen.queryByRole('button', { name: 'Apply' })).toBeNull();
});
