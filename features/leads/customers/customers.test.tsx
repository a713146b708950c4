import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import {
  asked,
  beginSignedIn,
  filter,
  open,
  refresh,
  search,
  settle,
} from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { lastDays } from '../../../utils/dates';
import { CustomerHome } from './CustomerHome';
import { BusinessPotential, Customer } from './customerScreens';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/files', () => ({}));

const { control } = backend;
const lastAsked = () => asked('getBusinessTransaction').at(-1);

beforeEach(beginSignedIn);

test('customers start with two-wheelers, their business potential with all products', async () => {
  const [start_date, end_date] = lastDays(60, 'YYYY-MM-DD');
  await open(Customer);
  const first = { start_date, end_date, product_search: '4', business_potential: 'false', search_term: '' };
  expect(lastAsked()).toMatchObject(first);
  await search('Contact No.', ' Asha Rani Devi ');
  expect(lastAsked()).toMatchObject({ ...first, search_term: 'Asha,Rani Devi' });
  await filter('Custom', 'ZV Health');
  const chosen = { start_date: '2024-04-01', end_date: '2024-04-30', product_search: '6', search_term: '' };
  expect(lastAsked()).toMatchObject(chosen);

  fireEvent.press(screen.getByLabelText(/^Filter/));
  fireEvent.press(screen.getByLabelText('Clear Filters'));
  fireEvent.press(screen.getByLabelText('Close'));
  await search('Customer Name', 'A&B');
  const all = { start_date, end_date, product_search: '', search_term: 'A&B' };
  expect(lastAsked()).toMatchObject(all);
  expect(screen.getByText('A&B Traders')).toBeTruthy();
  screen.unmount();

  await open(BusinessPotential);
  expect(lastAsked()).toMatchObject({ ...first, product_search: '', business_potential: 'true' });
});

test('a customer tells how many policies and due renewals he has of each product', async () => {
  control.setRows('getBusinessTransaction', 5);
  await open(Customer);
  const [{ policy_summary }] = store.getState().app.customers.customerDetails!.data!;
  const linesOf = (kind: 'policy_data' | 'renewal_data') =>
    Object.entries(policy_summary!)
      .filter(([, product]) => product[kind]!.length)
      .map(([key, product]) => `${key.replace(':_:', '-')} - ${product[kind]!.length}`);

  for (const [place, kind] of (['policy_data', 'renewal_data'] as const).entries()) {
    fireEvent.press(screen.getAllByLabelText('more details')[place]);
    expect(screen.getAllByText(/ - \d+$/)).toHaveLength(linesOf(kind).length);
    for (const line of linesOf(kind)) expect(screen.getByText(line)).toBeTruthy();
  }
});

test('the tab shows each figure that comes, and a refresh ends with the last of them', async () => {
  control.fail('getProposalPendingRenewals');
  await open(CustomerHome);
  for (const tile of ['Customer, 16', 'Renewals', 'Drop Offs, 31', 'Leads, 25', 'Transactions, 64'])
    expect(screen.getByLabelText(tile)).toBeTruthy();

  expect(screen.getByText(/^Some figures did not load/)).toBeTruthy();

  const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  const release = control.hold('getCrossSellTransaction');
  control.fail('transactionCount', 200, null); // a partner without business
  refresh();
  await settle();
  for (const tile of ['Renewals, 23', 'Transactions']) expect(screen.getByLabelText(tile)).toBeTruthy();
  expect(screen.queryByText(/^Some figures did not load/)).toBeNull();
  expect(isRefreshing()).toBe(true);
  act(release);
  await settle();
  expect(isRefreshing()).toBe(false);

  // The last lead was deleted on a screen above.
  act(() => void store.dispatch({ type: 'GET_LEADS_COUNT', payload: 0 }));
  expect(screen.getByLabelText('Leads')).toBeTruthy();
});
