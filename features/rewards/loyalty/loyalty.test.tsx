import { fireEvent, render, screen } from '@testing-library/react-native';

import { ZVFirebase } from '../../../utils/analytics';
import type { LoyaltyTransaction } from '../slices/loyalty';
import { LoyaltyInfo } from './LoyaltyInfo';
import { LoyaltyTransactionCard, ResentHistory } from './rows';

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
