import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { asked, beginSignedIn, filter, open, search } from '../../components/list/listTest';
import { backend } from '../../sample-backend/inProcess';
import { store } from '../../store';
import { AllRenewal } from './AllRenewal';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));

const { control } = backend;
const last = () => asked('get_renewals').at(-1);
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

beforeEach(beginSignedIn);

test('search and filter ask for what they show', async () => {
  await open(AllRenewal);
  const soon = { start_date: day(0), end_date: day(30) };
  expect(last()).toMatchObject({ ...soon, status: '', is_due: 'true', count_only: 'false' });
  await search('Policy No.', ' ZV/1&2 ');
  expect(last()).toMatchObject({ ...soon, status: '', policy_no: 'ZV/1&2' });

  fireEvent.press(screen.getByLabelText('Filter'));
  fireEvent.press(screen.getByText('Complete'));
  fireEvent.press(screen.getByLabelText('Apply'));
  await screen.findAllByText('Success');
  expect(screen.queryByText('Pending', { exact: true })).toBeNull();
  expect(last()).toMatchObject({ ...soon, status: 'success', policy_no: '' });
  await filter('Custom');
  expect(last()).toMatchObject({ status: '', start_date: '2024-04-01', end_date: '2024-04-30' });
});

test('an answer without renewals ends the waiting and leaves what is stored', async () => {
  store.dispatch({ type: 'RENEWAL_ALL_SUCCESS', payload: { renewal_data: [{ id: 1 }] } });
  control.fail('get_renewals', 200, {});
  await open(AllRenewal);
  expect(screen.getByText("Sorry, we couldn't find any Renewals")).toBeTruthy();
  expect(store.getState().app.renewalAll.allRenewal).toEqual([{ id: 1 }]);
});
