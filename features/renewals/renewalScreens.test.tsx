import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { asked, beginSignedIn, filter, open, refresh, search, settle } from '../../components/list/listTest';
import { Events } from '../../config/events';
import { backend } from '../../sample-backend/inProcess';
import { downloadFile } from '../../services/downloads';
import { store } from '../../store';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';
import {
  CVDueRenewalsScreen,
  HealthDueRenewalsScreen,
  PrivateCarDueRenewalsScreen,
  TwoWheelerDueRenewalsScreen,
} from './renewalScreens';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));
jest.mock('../../services/downloads', () => ({ downloadFile: jest.fn() }));
jest.mock('../../utils/navigation', () => ({
  ...jest.requireActual('../../utils/navigation'),
  navigate: jest.fn(),
}));

const { control } = backend;
const last = () => asked('getMotorRenewal').at(-1);
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

beforeEach(() => {
  beginSignedIn();
  jest.mocked(navigate).mockClear();
});
afterEach(() => jest.restoreAllMocks());

test('search, tabs and filter ask for what they show', async () => {
  const event = jest.spyOn(ZVFirebase, 'shootEvent');
  await open(TwoWheelerDueRenewalsScreen);
  const atFirst = { filter: '2W,CO,TP,OD', start_date: day(0), end_date: day(60), is_due: 'true' };
  expect(last()).toMatchObject(atFirst);

  await search('Customer Name', ' no such name ');
  expect(last()).toMatchObject({ ...atFirst, customer_name: 'no such name' });
  expect(screen.getByText("Sorry, we couldn't find any due Renewals")).toBeTruthy();

  press('Missed');
  await settle();
  expect(last()).toMatchObject({ start_date: day(-90), end_date: day(0), customer_name: '' });
  expect(last()).not.toHaveProperty('is_due', 'true');

  press('Filter');
  press('Apply');
  await settle();
  expect(last()).toMatchObject({ filter: '2W,CO,OD,TP', start_date: day(-90), end_date: day(0) });
  await filter('SAOD', 'Past 7 days');
  expect(last()).toMatchObject({ filter: '2W,OD', start_date: day(-7), end_date: day(0) });
  await filter('SATP', 'Custom');
  expect(last()).toMatchObject({ filter: '2W,TP', start_date: '2024-04-01', end_date: '2024-04-30' });
  refresh();
  await settle();
  expect(last()).toMatchObject({ filter: '2W,CO,TP,OD', start_date: day(-90) });
  expect(event.mock.calls).toEqual([[Events.RENEWAL_2W_DUE_SEARCH], [Events.RENEWAL_2W_MISSED_FILTER]]);
});

test('a card offers what its row has', async () => {
  const customer = { first_name: 'Asha', email: 'asha@example.in' };
  const rows = [
    { id: 1, previous_policy_number: 'A', customer, rollover_link: 'https://a.in/', renewal_link: '' },
    { id: 2, previous_policy_number: 'B', renewal_notice: ['https://b.in/notice.pdf'], customer },
    { id: 3, previous_policy_number: 'C', renewal_link: 'https://c.in/', customer: null },
  ];
  control.fail('getMotorRenewal', 200, { data: rows });
  await open(PrivateCarDueRenewalsScreen);
  const isActive = (label: string) => !screen.getByLabelText(label).props.accessibilityState?.disabled;
  expect(['Email A', 'Email B', 'Download A', 'Download B'].map(isActive)).toEqual([
    true,
    false,
    false,
    true,
  ]);

  press('Download B');
  expect(downloadFile).toHaveBeenCalledWith('https://b.in/notice.pdf');
  const [renewA, renewB, renewC] = screen.getAllByLabelText('Renew Now');
  fireEvent.press(renewB);
  expect(navigate).not.toHaveBeenCalled();
  fireEvent.press(renewA);
  expect(navigate).toHaveBeenCalledWith('WebView', { title: 'Renewal', url: 'https://a.in/' });
  fireEvent.press(renewC);
  expect(navigate).toHaveBeenCalledWith('WebView', { title: 'Renewal', url: 'https://c.in/' });

  press('Email C');
  expect(store.getState().common.modal.props).toMatchObject({
    message: 'Sorry, we do not have an online link',
    error: true,
  });
  expect(asked('renewalEmail')).toHaveLength(0);
  press('Email A');
  await settle();
  expect(store.getState().common.modal.props).toMatchObject({ message: 'Mail Sent Successfully' });
});

test('a commercial vehicle is renewed by its short link, else by the request that the partner chooses', async () => {
  const short = { id: 1, renewal_link: 'https://a.in/', bitly_link: 'https://b.in/', vehicle_class: 2 };
  const long = { id: 2, renewal_link: 'https://a.in/', vehicle_class: 3, last_year_premium: 12_34_567 };
  const rows = { data: [short, long] };
  control.fail('getCVRenewal', 200, rows);
  await open(CVDueRenewalsScreen);
  expect(asked('getCVRenewal')).toMatchObject([{ filter: 'null,CO,TP' }]);
  for (const text of ['Misc D', '₹ 12,34,567']) expect(screen.getByText(text)).toBeTruthy();
  const renew = (at: number) => fireEvent.press(screen.getAllByLabelText('Renew Now')[at]);
  const opened = () => jest.mocked(navigate).mock.lastCall;

  renew(0);
  expect(opened()).toEqual(['WebView', { title: 'Renewal', url: 'https://b.in/' }]);
  renew(1);
  press('Raise Quotation Request');
  expect(opened()).toEqual(['OfflineRaiseRequest', { prefill: long }]);

  renew(1);
  press('Direct Payment Request');
  expect(store.getState().app.helpdeskV2.type).toBe('GET_CV_RAISEREQUEST_PREFILLS_PROCESS');
  expect(opened()).toEqual(['PolicyIssuance', { prefill: long }]);

  control.fail('getCVRenewal', 200, rows);
  press('Missed');
  await settle();
  renew(0);
  expect(opened()).toEqual(['OfflineRaiseRequest', { prefill: short }]);
});

test('health renewals are asked for by local dates and mailed whole', async () => {
  const row = { id: 1, policy_no: 'A', renewal_link: 'https://a.in/', sum_insured: 500000 };
  control.fail('getHealthRenewal', 200, { data: [row] });
  await open(HealthDueRenewalsScreen);
  expect(screen.getByText('₹ 500000')).toBeTruthy();
  press('Email A');
  await settle();
  expect(control.calls.at(-1)).toMatchObject({ api: 'renewalHealthEmail' });
  expect(store.getState().common.modal.props).toMatchObject({ message: 'Mail Sent Successfully' });

  press('Missed');
  await settle();
  press('Filter');
  press('Apply');
  await settle();
  const local = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY');
  const missed = { start_date: local(-30), end_date: local(0) };
  expect(asked('getHealthRenewal').slice(-2)).toMatchObject([
    { ...missed, filter: '' },
    { ...missed, filter: 'topup,base' },
  ]);
  await filter('Health Top Up', 'Custom');
  expect(asked('getHealthRenewal').at(-1)).toMatchObject({
    filter: 'topup',
    start_date: '01/04/2024',
    end_date: '30/04/2024',
  });
});
