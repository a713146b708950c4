import { render, screen } from '@testing-library/react-native';

import type { Policy } from './slices/rows';
import { TransactionCard } from './TransactionCard';

const cases: [given: Policy, seen: string[], unseen: string[]][] = [
  [
    { payment_status: 'Success', vehicle_number: 'MH01', sum_insured: 5, total_odpremium: 70 },
    ['Vehicle no', 'MH01', 'Total OD premium', '₹ 70'],
    ['Sum Insured', 'Total Net Premium'],
  ],
  [
    {
      policy_number: null,
      payment_status: 'payment_deducted',
      sum_insured: 500000,
      total_odpremium: 0,
      net_premium: 900,
    },
    ['Sum Insured', '500000', 'Total Net Premium', '₹ 900'],
    ['Vehicle no', 'Total OD premium'],
  ],
];

test.each(cases)('the card shows what the policy has: %j', (policy, seen, unseen) => {
  render(<TransactionCard {...policy} onPressDownload={jest.fn()} />);
  for (const text of seen) expect(screen.getByText(text)).toBeTruthy();
  for (const text of unseen) expect(screen.queryByText(text)).toBeNull();
  expect(!!screen.queryByRole('button')).toBe(policy.payment_status === 'Success');
  expect(screen.queryByText(/Instapay/)).toBeNull();
});

test.each([
  ['PENDING', 'Payout In Monthly Cycle'],
  ['pending', 'Payout Disbursed'],
  [undefined, 'Payout Disbursed'],
])('a two-wheeler whose payout is %s: %s', (instapay_status, text) => {
  render(
    <TransactionCard type="TWO_WHEELER" instapay_status={instapay_status} onPressDownload={jest.fn()} />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
