import type { Call } from '../call';
import { daysAgo } from './dates';
import type { Pick } from './random';

const REASONS = [
  ['Two Wheeler Policy', 'Policy issued in time'],
  ['Health Renewal', 'Three renewals in one week, all of them before their due date'],
  ['TELVO Store', 'Redeemed for a gift card'],
  ['Daily Quiz', ''],
];

const makeTransaction = (pick: Pick, index: number) => {
  const [product, remarks] = REASONS[index % REASONS.length];
  const isDiamond = index % 5 === 3;
  return {
    product,
    remarks,
    coins: isDiamond ? 0 : pick.int(1, 40) * 25,
    diamonds: isDiamond ? pick.int(1, 9) : 0,
    reward_type: isDiamond ? 'DIAMOND' : 'COIN',
    transaction_type: ['CREDIT', 'CREDIT', 'DEBIT', 'PROCESSING'][index % 4],
    transaction_date: daysAgo(index * 3),
  };
};

export const transactionsOf = ({ rows }: Call) => rows(makeTransaction, { list: 'getTransactions' });

export const walletOf = ({ keep }: Call) => keep('wallet', () => ({ coins: 2_350, diamonds: 12 }));

/** Pays a prize out, with a row in the partner's transactions. */
export function credit(call: Call, product: string, coins: number) {
  walletOf(call).coins += coins;
  transactionsOf(call).unshift({
    ...{ product, remarks: 'Prize', coins, diamonds: 0 },
    ...{ reward_type: 'COIN', transaction_type: 'CREDIT', transaction_date: daysAgo(0) },
  });
}
