import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { type ComponentType } from 'react';
import { Alert } from 'react-native';

import { asked, beginSignedIn, filter, open, refresh, search, settle } from '../../components/list/listTest';
import { Events } from '../../config/events';
import { DateField } from '../../platform/DateField';
import { backend } from '../../sample-backend/inProcess';
import { store } from '../../store';
import { ZVFirebase } from '../../utils/analytics';
import { CKYCScreen } from './CKYCScreen';
import { NCBScreen } from './NCBScreen';
import * as orders from './orderScreens';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));

const { control } = backend;

afterEach(() => jest.restoreAllMocks());
beforeEach(beginSignedIn);

type Case = [api: string, Screen: ComponentType, choices: string[], sent: object, field: string, key: string];
const cases: Case[] = [
  [
    'getZVHealthTransaction',
    orders.HealthWellnessScreen,
    ['Custom', 'Zovimo Health Gold', 'Less than 45 years', '45 to 59 years', '1 Adult', '5L + OPD'],
    {
      date: '2024-04-01,2024-04-30',
      plan_name: 'gold',
      age: '0,45,45,59',
      members: '1adult',
      coverage: '5lac',
    },
    'Customer Name',
    'customer_name',
  ],
  [
    'getZVLifeTransaction',
    orders.LifeTermScreen,
    ['Custom', 'Senvia Gold', 'Zovimo Velmora Gold', 'Payment deducted'],
    {
      date_range: '01/04/2024,30/04/2024',
      plan_name: 'ZV Wellness Gold,ZV Velmora Gold',
      status: 'PAYMENT_DEDUCTED',
    },
    'Mobile No',
    'customer_mobile_no',
  ],
  [
    'getCardTransaction',
    orders.CreditCardScreen,
    ['Custom', 'Malabar Capital', 'Deccan Finance'],
    { start_date: '01/04/2024', end_date: '30/04/2024', lender_name: 'Malabar Capital,Deccan Finance' },
    'Lead ID',
    'lead_id',
  ],
  [
    'getZVLoan',
    orders.ZVLoan,
    ['Custom', 'Malabar Capital'],
    {
      start_date: '04/01/2024',
      end_date: '04/30/2024',
      selected_lender_transaction: 'Malabar Capital',
    },
    'Customer Name',
    'customer_name',
  ],
];

test.each(cases)('%s gets filter and search as its service wants them', async (...given) => {
  const [api, Screen, choices, sent, field, key] = given;
  await open(Screen);
  await filter(...choices);
  expect(asked(api).at(-1)).toMatchObject(sent);
  await search(field, '12');
  expect(asked(api).at(-1)).toMatchObject({ ...sent, [key]: '12' });
});

test('a number of days ends today, and all time asks for no days', async () => {
  await open(orders.ZVLoan);
  await filter('Last 7 Days');
  const written = (day: dayjs.Dayjs) => day.format('MM/DD/YYYY');
  expect(asked('getZVLoan').at(-1)).toMatchObject({
    start_date: written(dayjs().subtract(7, 'day')),
    end_date: written(dayjs()),
  });
  await filter('All Time');
  expect(asked('getZVLoan').at(-1)).toMatchObject({ start_date: '', end_date: '' });
});

test('the documents of an order open in a sheet; without any a message tells so', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  await open(orders.LifeTermScreen);
  const rows = store.getState().app.transactionsV2.zvlifeDetails!.results!;
  const press = (has: boolean) => {
    const { customer } = rows.find(({ policydocuments }) => !!policydocuments?.length === has)!;
    fireEvent.press(screen.getAllByLabelText(`Documents of ${customer!.name}`)[0]);
  };
  press(true);
  expect(store.getState().common.modal).toMatchObject({
    type: 'DOWNLOADBOTTOM',
    props: {
      show: true,
      data: [{ NAME: 'Policy', DOC_LINK: expect.any(String) }, { NAME: 'Welcome letter' }],
    },
  });
  expect(alert).not.toHaveBeenCalled();
  press(false);
  expect(alert).toHaveBeenCalledWith('', 'No Document found', undefined, undefined);
});

test('auto loans are asked for by partner and lead', async () => {
  await open(orders.ZVAutoLoanDisbursal);
  await search('Lead ID', 'AL1');
  const partner_id = store.getState().app.user.auth.data?.user?.executive_code;
  expect(asked('getAutoLoanDisbursal')[0]).toMatchObject({ partner_id, lead_id: '', page: '1' });
  expect(asked('getAutoLoanDisbursal').at(-1)).toMatchObject({ partner_id, lead_id: 'AL1' });
});

test('the C-KYC list reports each first page, and can be pulled after a failure', async () => {
  const event = jest.spyOn(ZVFirebase, 'shootEvent').mockReturnValue();
  control.fail('ckycMotor');
  await open(CKYCScreen);
  expect(screen.queryByText(/^Sorry/)).toBeNull();
  refresh();
  await waitFor(() => screen.getAllByLabelText('Proceed'));
  expect(event.mock.calls).toEqual([[Events.CKYC_SCREEN], [Events.CKYC_SCREEN]]);
});

test('recoveries are asked for by month, by picked days and without days', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  await open(NCBScreen);
  const day = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD');
  const last = () => asked('pypList').at(-1);
  expect(last()).toMatchObject({ start_date: day(dayjs().subtract(1, 'month')), end_date: day(dayjs()) });

  const pick = (side: 0 | 1, date: string) =>
    act(() => screen.UNSAFE_getAllByType(DateField)[side].props.onChange(new Date(date)));
  const getResult = () => fireEvent.press(screen.getByLabelText('Get Result'));
  getResult();
  pick(0, '2024-04-10T18:00:00');
  getResult();
  pick(1, '2024-04-09T09:00:00');
  expect(alert.mock.calls.map(([, message]) => message)).toEqual([
    'Select start date',
    'Select end date',
    'End date should come after the start date.',
  ]);
  pick(1, '2024-04-10T09:00:00');
  getResult();
  await settle();
  expect(last()).toMatchObject({ start_date: '2024-04-10', end_date: '2024-04-10' });

  refresh();
  await settle();
  expect(last()).toMatchObject({ start_date: '', end_date: '' });
  expect(screen.getAllByText('DD/MM/YYYY')).toHaveLength(2);
});
