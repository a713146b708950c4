import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { reply, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { LOGOUT } from '../../../store/session';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { BarGraph } from './BarGraph';
import { CardView2 } from './CardView2';
import { Club } from './Club';
import { ZVClub } from './ZVClub';

jest.mock('../../../platform/http');
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

const show = async (card: React.ReactElement) => {
  render(<Provider store={store}>{card}</Provider>);
  await act(async () => {});
};
const button = (name: RegExp) => screen.getByRole('button', { name });

beforeEach(() => void store.dispatch({ type: LOGOUT }));

test.each([
  [undefined, null, '0 Policy, Business ₹0'],
  [1, 999.5, '1 Policy, Business ₹999.5'],
  ['2', 1234.56, '2 Policies, Business ₹1,234'],
  [1248, '5000000.123456', '1248 Policies, Business ₹50,00,000'],
])('business of %s policies and %s rupees reads "%s"', (policy, amount, text) => {
  render(<CardView2 sales="Motor" policy={policy} amount={amount} onClick={jest.fn()} />);
  expect(button(/Motor/)).toHaveAccessibleName(`Motor, ${text}`);
});

test.each([
  { points: 0, text: /Hooray! Just 1500 points to Diamond/, planes: 0 },
  { points: 1500, text: /Hooray! Just 2000 points to CBO/, planes: 1 },
  {
    points: 4200,
    text: /Hooray! Just 800 points to CEO/,
    planes: 1,
    part: `${(700 / 1500) * 100}%` as const,
  },
  { points: 10000, text: /Congratulation! You have won/, planes: 1 },
  { points: 12000, text: /Congratulation! You have won/, planes: 0 },
])('$points club points on their way', ({ points, text, planes, part }) => {
  render(<ZVClub points={points} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByTestId('plane')).toHaveLength(planes);
  expect(screen.queryAllByTestId('part')).toHaveLength(part ? 1 : 0);
  if (part) expect(screen.getByTestId('part')).toHaveStyle({ width: part });
});

test('the club card comes with the points and goes when the server no longer knows them', async () => {
  serve({ executive_royal_club: { club_points: 0 } });
  await show(<Club />);
  fireEvent.press(button(/0 points/));
  expect(navigate).toHaveBeenCalledWith('ContestScreen', { Tag: 0 });
  serve({ executive_royal_club: {} });
  await show(<Club />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  [0, [4, 3, 2, 1, 0]],
  [4, [8, 6, 4, 2, 0]],
  [5, [12, 9, 6, 3, 0]],
])('%i pending renewals have the scale %j', async (all_renewal_pending_count, scale) => {
  serve({ partner_renewals_details: { all_renewal_pending_count, all_renewal_done_count: 99 } });
  await show(<BarGraph />);
  // A value box may show the same number.
  for (const mark of scale) expect(screen.queryAllByText(String(mark))).not.toHaveLength(0);
  expect(screen.queryByText(String(scale[0] + 1))).toBeNull();
});

test('the bars lead to their list, and a failure leaves them standing', async () => {
  const shoot = jest.spyOn(ZVFirebase, 'shootEvent');
  serve({ partner_renewals_details: { '4w_pending_renewal_count': 7, renewal_data: [] } });
  await show(<BarGraph />);
  serve({ partner_renewals_details: reply('', 500) });
  await act(async () => void store.dispatch({ type: 'RENEWAL_ALL_FAILED' }));
  fireEvent.press(button(/^4W renewals, 7 pending, 0 completed/));
  expect(navigate).toHaveBeenLastCalledWith('PrivateCarRenewal');
  expect(shoot.mock.calls.at(-1)![0]).toBe('HOME_RENEWAL_BAR_4W');
});
