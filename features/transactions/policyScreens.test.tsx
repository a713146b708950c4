import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { asked, beginSignedIn, choose, open, refresh, settle } from '../../components/list/listTest';
import { Events } from '../../config/events';
import { backend } from '../../sample-backend/inProcess';
import { downloadFile } from '../../services/downloads';
import { store } from '../../store';
import { ZVFirebase } from '../../utils/analytics';
import { HealthScreen, TwoWheelerScreen } from './policyScreens';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));
jest.mock('../../services/downloads', () => ({ downloadFile: jest.fn() }));

const { control } = backend;
const lastAsked = () => asked('getTwoWheelerTransaction').at(-1);

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const searchFor = (field: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText(`Search ${field}`), text);
  press('Search');
};
const total = (count: number) => waitFor(() => screen.getByText(`Total Policy ${count}`));

beforeEach(beginSignedIn);

test('search, tabs and filters go out as the service wants them, and further pages repeat them', async () => {
  await open(TwoWheelerScreen);
  await total(25);
  const nothing = { day: '', custom_dates: '', insurers: '', business_type: '', payment_status: '' };
  expect(asked('getTwoWheelerTransaction')[0]).toMatchObject({ ...nothing, coverage_type: '0', page: '1' });

  press('SAOD');
  await settle();
  expect(lastAsked()).toMatchObject({ ...nothing, coverage_type: '2' });

  fireEvent.changeText(screen.getByLabelText('Search Policy No.'), 'left behind');
  press('Filter');
  for (const choice of ['Last Year', 'Insurer Name']) press(choice);
  const insurers = store.getState().app.transactionsV2.twoWheelerInsurerDetails!;
  for (const place of [2, 0]) press(insurers[place].premium__insurer__insurer_name);
  for (const choice of ['Status', 'Success', 'Payment Deducted', 'Apply']) press(choice);
  await settle();
  const filter = { coverage_type: '2', day: '365', insurers: '3,1', payment_status: '', policy_number: '' };
  expect(lastAsked()).toMatchObject(filter);

  control.pageSize = 3;
  searchFor('Policy No.', '/');
  await settle();
  const pages = asked('getTwoWheelerTransaction').filter(({ policy_number }) => policy_number === '/');
  expect(pages.length).toBeGreaterThan(1);
  pages.forEach((page, i) =>
    expect(page).toMatchObject({ ...filter, policy_number: '/', page: String(i + 1) }),
  );
});

test('pulling the list forgets search and filter; health asks for its insurers again', async () => {
  await open(HealthScreen);
  await total(25);
  choose('Search by', 'Customer Name');
  searchFor('Customer Name', '  no such name ');
  await total(0);
  expect(asked('getHealthTransaction').at(-1)).toMatchObject({ customer_name: 'no,such name', day: 'ALL' });
  expect(screen.getByText(/^Sorry, we couldn't find any Records/)).toBeTruthy();

  refresh();
  await total(25);
  expect(screen.getByLabelText('Search Customer Name').props.value).toBe('');
  expect(asked('getInsurerList')).toHaveLength(2);
});

test('a failure is no empty list, and the list can be pulled again', async () => {
  control.fail('getTwoWheelerTransaction');
  await open(TwoWheelerScreen);
  expect(screen.queryByText(/^Sorry/)).toBeNull();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  refresh();
  await total(25);
});

test('insurers that did not load are asked for again in the filter', async () => {
  control.fail('getInsurerList', 500, {}, 2);
  await open(TwoWheelerScreen);
  for (const choice of ['Filter', 'Insurer Name']) press(choice);
  await settle();
  fireEvent.press(screen.getByText(/did not load/));
  await settle();
  expect(screen.getAllByRole('checkbox').length).toBeGreaterThan(1);
});

test("a policy's copy is downloaded after a reminder to check it", async () => {
  const event = jest.spyOn(ZVFirebase, 'shootEvent');
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  await open(TwoWheelerScreen);
  const [first] = store.getState().app.transactionsV2.twoWheelerDetails!.results!;
  fireEvent.press(screen.getAllByLabelText(/^Download /)[0]);
  const [, message, buttons, options] = alert.mock.calls[0];
  expect(message).toMatch(/contact support@\S+ or call \d+ immediately$/);
  expect(options).toMatchObject({ cancelable: false });
  expect(downloadFile).not.toHaveBeenCalled();
  buttons![1].onPress!();
  expect(event).toHaveBeenCalledWith(Events.DOWNLOAD_MOTOR_POLICY);
  expect(downloadFile).toHaveBeenCalledWith(first.policy_document);
});
