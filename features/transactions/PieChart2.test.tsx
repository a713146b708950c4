import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '../../store';
import { LOGOUT } from '../../store/session';
import { navigate } from '../../utils/navigation';
import { PieChart2 } from './PieChart2';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));

const sold = (total_premium: unknown) => ({ total_premium });
const sales = (motor: unknown, health?: unknown, life?: unknown) => ({
  GET_SALES_SUCCESS: { motor: sold(motor), health: sold(health), life: sold(life) },
});

const cases: [name: string, replies: object, seen: string[], shares: (string | undefined)[]][] = [
  ['nothing sold', sales('', 'none'), ['₹0'], []],
  ['one line alone', sales(250.5), ['₹250.5', '₹ 251'], ['100.0%', ...Array(5).fill('0.0%')]],
  [
    'texts, fractions and all services',
    {
      ...sales('2500.6', '0', null),
      GET_ZVLOANS_SUCCESS: { total_amount: 1000 },
      GET_AUTOLOAN_SUCCESS: { loan_disbursed: 500 },
      GET_ZVSALES_SUCCESS: { Premium: 1000 },
    },
    ['₹2,500', '₹500', '₹ 5,001'],
    ['50.0%', '0.0%', '0.0%', '20.0%', '10.0%', '20.0%'],
  ],
];

test.each(cases)('%s', (_, replies, seen, shares) => {
  store.dispatch({ type: LOGOUT });
  for (const [type, payload] of Object.entries(replies)) store.dispatch({ type, payload });
  render(
    <Provider store={store}>
      <PieChart2 />
    </Provider>,
  );
  for (const text of seen) expect(screen.getAllByText(text)).not.toHaveLength(0);
  const rows = screen.queryAllByText(/^\d+\.\d%$/).map(({ props }) => props.children);
  expect(rows.slice(-6)).toEqual(shares);
  expect(!!screen.queryByText('Total Business')).toBe(shares.length > 0);
  fireEvent.press(screen.getByLabelText('Open ZV Kestro'));
  expect(navigate).toHaveBeenLastCalledWith('ZVAutoLoanDisbursal');
});
