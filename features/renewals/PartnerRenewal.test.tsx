import { act, fireEvent, screen } from '@testing-library/react-native';

import { open } from '../../components/list/listTest';
import { store } from '../../store';
import { navigate } from '../../utils/navigation';
import { partnerRenewalData } from '../home/slices/feature';
import { PartnerRenewal } from './PartnerRenewal';

jest.mock('../../utils/navigation', () => ({
  ...jest.requireActual('../../utils/navigation'),
  navigate: jest.fn(),
}));

test('the earnings follow each answer, and their rows lead to the lists', async () => {
  await open(PartnerRenewal);
  const amounts = () => screen.getAllByText(/^₹ /).map(({ props }) => props.children);
  expect(amounts()).toEqual(['₹ 0', '₹ 0', '₹ 0', '₹ 0']);
  const earnings = { all_prodcuts_renewals_sum: 1234567.8, health: { renewals_sum: '999.5' }, life: {} };
  act(() => void store.dispatch(partnerRenewalData(earnings)));
  expect(amounts()).toEqual(['₹ 12,34,567', '₹ 999.5', '₹ 0', '₹ 0']);

  for (const label of ['Health', 'Life', 'Motor']) fireEvent.press(screen.getByText(`${label} Renewals`));
  expect(jest.mocked(navigate).mock.calls.flat()).toEqual([
    'HealthRenewalScreen',
    'LifeRenewalsScreen',
    'RenewalsScreen',
  ]);
});
