import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { asked, beginSignedIn, open, settle } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import type { LeaderboardEntry, LoyaltyTransaction } from '../slices/loyalty';
import { LeaderBoardScreen } from './LeaderBoardScreen';
import { LoyaltyInfo } from './LoyaltyInfo';
import { LoyaltyScreen } from './LoyaltyScreen';
import { LoyaltyTransactionCard, ResentHistory } from './rows';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../services/downloads', () => ({ downloadFile: jest.fn() }));

const texts = () => JSON.stringify(screen.toJSON());

test.each<[LoyaltyTransaction, shown: string[], hidden: string[]]>([
  [{ coins: 25, transaction_date: '2024-03-05' }, ['25', '#20C374', '05 Mar 2024'], ['PROCESSING']],
  [{ reward_type: 'DIAMOND', coins: 25, transaction_type: 'DEBIT' }, ['"0"', '#F64141'], ['"25"']],
  [
    { coins: 7, transaction_type: 'PROCESSING', transaction_date: '2024-03-05' },
    ['PROCESSING', '#5989DE'],
    ['2024'],
  ],
  [{ coins: 7, transaction_type: 'OTHER', transaction_date: '2024-03-05' }, ['05 Mar 2024'], ['#20C374']],
])('a transaction %j', (row, shown, hidden) => {
  render(<LoyaltyTransactionCard {...row} />);
  for (const text of shown) expect(texts()).toContain(text);
  for (const text of hidden) expect(texts()).not.toContain(text);
});

test('the history tells the time of a moment, and none where there is none', () => {
  render(<ResentHistory remarks="Won" transaction_date={new Date(2024, 2, 5, 15, 7).toISOString()} />);
  expect(texts()).toContain('03:07 PM');
  screen.rerender(<ResentHistory remarks="Won" />);
  expect(texts()).not.toMatch(/[AP]M|Invalid/);
});

test.each([
  [1, 'Redeem Coins', 'shop_telvo_coin_information_box'],
  [2, 'Redeem Amount', 'shop_telvo_diamond_information_box'],
  [0, 'Redeem Amount', 'shop_telvo_diamond_information_box'],
])('balance %i is explained as "%s", and the shop opens before the sheet closes', (type, title, event) => {
  const steps: string[] = [];
  jest.spyOn(ZVFirebase, 'shootEvent').mockImplementation((name) => void steps.push(name));
  render(
    <LoyaltyInfo
      isVisible
      balanceType={type}
      onShoptelvo={() => steps.push('shop')}
      closeModal={() => steps.push('close')}
    />,
  );
  expect(screen.getByText(title, { exact: false })).toBeTruthy();
  fireEvent.press(screen.getByText('Shop Telvo'));
  expect(steps).toEqual([event, 'shop', 'close']);
});

const asha = { rank: 1, user_name: 'Asha', monthly_earned_coins: 900 };
const ravi = { rank: 1, user_name: 'Ravi', monthly_earned_coins: 800, is_self: true };
const zoya = { rank: 3, user_name: 'Zoya', monthly_earned_coins: 700 };

test.each<[what: string, leaderboard: LeaderboardEntry[] | undefined, shown: string]>([
  ['two first places', [asha, ravi, zoya], 'Asha|900 Coins|1|Ravi|800|3|Zoya|700|1|You|800'],
  ['a rank as a text', [{ ...asha, rank: '1' }, zoya], 'Asha|900 Coins|3|Zoya|700'],
  ['no first place on top', [zoya, ravi], '3|Zoya|700|1|Ravi|800|1|You|800'],
  ['no list', undefined, 'No data found.'],
])('the leaderboard with %s', (_what, leaderboard, shown) => {
  render(
    <NavigationRouteContext value={{ key: 'own', name: 'LeaderBoardScreen', params: { leaderboard } }}>
      <LeaderBoardScreen />
    </NavigationRouteContext>,
  );
  const words = screen.queryAllByText(/\w/).map((text) => [text.props.children].flat().join(''));
  expect(words.join('|')).toBe(shown);
});

test('the balances and transactions are asked for once, and again when the wheel pays a prize', async () => {
  beginSignedIn();
  const payPrize = () => store.dispatch({ type: 'SPIN_SUBMIT', payload: {} });
  payPrize(); // of an earlier visit
  const navigation = { isFocused: () => true, addListener: () => () => {} };
  backend.control.fail('getLoyaltyDashboard');
  await open(() => (
    <NavigationContext value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}>
      <NavigationRouteContext value={{ key: 'own', name: 'LoyaltyScreen' }}>
        <LoyaltyScreen />
      </NavigationRouteContext>
    </NavigationContext>
  ));
  expect(screen.queryByText('Coins Balance')).toBeNull(); // a zero would be untrue
  fireEvent.press(screen.getByText(/Your balances did not load/));
  fireEvent.press(screen.getByText('Transactions'));
  await settle();
  expect(screen.getByText('Coins Balance')).toBeTruthy();
  const counts = () => [asked('getLoyaltyDashboard').length, asked('getTransactions').length];
  expect(counts()).toEqual([2, 1]);
  act(() => void payPrize());
  await settle();
  expect(counts()).toEqual([3, 2]);
});
