import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { asked, beginSignedIn, choose, open, refresh, settle } from '../../../components/list/listTest';
import { Events } from '../../../config/events';
import { alert } from '../../../platform/alert';
import { DateField } from '../../../platform/DateField';
import { share } from '../../../platform/share';
import { backend } from '../../../sample-backend/inProcess';
import { openDocument } from '../../../services/downloads';
import { ZVFirebase } from '../../../utils/analytics';
import { calculateDate, dateformat } from '../../../utils/dates';
import { navigate } from '../../../utils/navigation';
import { HealthRenewalScreen, LifeRenewalsScreen, RenewalsScreen } from './olderScreens';
import { RenewalDueColour } from './rows';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../platform/share', () => ({ share: jest.fn(async () => {}) }));
jest.mock('../../../services/downloads', () => ({ openDocument: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({
  ...jest.requireActual('../../../utils/navigation'),
  navigate: jest.fn(),
}));

const { control } = backend;
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
const between = (from: number, to: number) => ({ start_date: day(from), end_date: day(to) });
const press = async (label: string) => {
  fireEvent.press(screen.getByLabelText(label));
  await settle();
};
const type = async (text: string) => {
  fireEvent.changeText(screen.getByLabelText('Search'), text);
  await settle();
};
const pickWindow = async (name: string) => {
  choose('Due Date', name);
  await settle();
};
const pickDay = async (side: 'Start Date' | 'End Date', days: number) => {
  const field = screen.UNSAFE_getAllByType(DateField).find(({ props }) => props.label === side)!;
  act(() => field.props.onChange(dayjs().add(days, 'day').toDate()));
  await settle();
};

/** Does a step, and gives what it asked for, as far as there was a request. */
async function after(api: string, step: () => Promise<void>) {
  const before = asked(api).length;
  await step();
  expect(asked(api).length - before).toBeLessThan(2);
  return asked(api)[before];
}

beforeEach(() => {
  jest.clearAllMocks();
  beginSignedIn();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('health: window, types and search text ask for what they show', async () => {
  const event = jest.spyOn(ZVFirebase, 'shootEvent');
  const step = (does: () => Promise<void>) => after('healthRenewals', does);
  const all = { filterdata: 'topup,base', query: '', page: '1' };
  expect(await step(() => open(HealthRenewalScreen))).toMatchObject({ ...all, ...between(-30, 45) });
  expect(await step(() => pickWindow('Past 7 day'))).toMatchObject({ ...all, ...between(-7, 0) });

  await press('Filter');
  await press('Health TopUp, Policy type');
  const base = { filterdata: 'base', ...between(-7, 0) };
  expect(await step(() => press('Done'))).toMatchObject(base);
  expect(event.mock.calls).toEqual([
    [Events.RENEWAL_HEALTH_DATE_FILTER],
    [Events.RENEWAL_HEALTH_CATEGORY_FILTER],
  ]);

  expect(await step(() => press('Search'))).toBeUndefined();
  expect(await step(() => type('Rao'))).toMatchObject({ ...base, query: 'Rao' });
  expect(await step(() => type('Rao-'))).toBeUndefined();
  expect(alert).toHaveBeenCalledWith('', 'Special characters not allowed');
  expect(await step(() => type(''))).toMatchObject({ ...base, query: '' });
  expect(await step(() => type('Ra'))).toMatchObject({ ...all, ...between(-7, 0) });
  expect(await step(async () => refresh())).toMatchObject({ ...all, ...between(-7, 0) });
  expect(screen.getByLabelText('Search').props.value).toBe('');
  await type('Rao');
  expect(await step(() => press('Cancel'))).toMatchObject({ ...all, ...between(-30, 45) });
});

test('life: a plan starts again with the whole window, and short texts ask nothing', async () => {
  const step = (does: () => Promise<void>) => after('lifeRenewals', does);
  const years = { start_date: dateformat(calculateDate('-6y'), 'yyyy-MM-dd'), end_date: day(90) };
  expect(await step(() => open(LifeRenewalsScreen))).toMatchObject({ ...years, filterdata: '' });
  await pickWindow('In 30 days');
  await press('Plan Name: All');
  const { callback } = jest.mocked(navigate).mock.lastCall![1] as { callback: (plan: object) => void };
  const choose = async () => {
    act(() => callback({ id: 2, name: 'Bachat Plus' }));
    await settle();
  };
  expect(await step(choose)).toMatchObject({ ...years, filterdata: '2' });
  expect(screen.getByLabelText('Plan Name: Bachat Plus')).toBeTruthy();

  await press('Search');
  expect(await step(() => type('a-b'))).toBeUndefined();
  expect(alert).not.toHaveBeenCalled();
  expect(await step(() => type('Sharma'))).toMatchObject({ query: 'Sharma', filterdata: '2' });
  await press('Cancel');
  await pickWindow('Custom Date');
  expect(await step(() => press('cancel'))).toMatchObject({ ...years, filterdata: '' });

  control.fail('lifeRenewals', 200, { message: 'No data found for provided date range.' });
  await pickWindow('Today');
  expect(screen.getByText('No renewal Found')).toBeTruthy();
});

test('motor: a search starts afresh, and further pages answer the question of the first', async () => {
  const step = (does: () => Promise<void>) => after('fetchRenewals', does);
  const first = { ...between(-30, 45), filterdata: '4W,2W,CO,TP,OD', query: '' };
  expect(await step(() => open(RenewalsScreen))).toMatchObject(first);

  await press('Filter');
  for (const name of ['All, Vehicle Class', 'All, Previous Policy Type']) await press(name);
  expect(await step(() => press('Done'))).toBeUndefined();
  await press('TP only, Previous Policy Type');
  expect(await step(() => press('Done'))).toBeUndefined();
  expect(jest.mocked(alert).mock.calls).toEqual([
    ['Please select any Previous Policy Type'],
    ['Please select any Vehicle Class'],
  ]);
  await press('Four wheeler, Vehicle Class');
  control.pageSize = 1;
  expect(await step(() => press('Done'))).toMatchObject({ filterdata: '4W,TP', page: '1' });
  expect(await step(() => press('More Data'))).toMatchObject({ filterdata: '4W,TP', page: '2' });

  expect(await step(() => press('Search'))).toMatchObject(first);
  expect(await step(() => press('Cancel'))).toMatchObject(first);
});

test('two picked days become the window once they fit, whichever comes last', async () => {
  const step = (does: () => Promise<void>) => after('fetchRenewals', does);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'Date', 'performance'] });
  const late = () => act(() => jest.advanceTimersByTimeAsync(520));
  await open(RenewalsScreen);
  await pickWindow('Custom Date');
  expect(await step(() => pickDay('Start Date', 5))).toBeUndefined();
  expect(await step(() => pickDay('End Date', 2))).toBeUndefined();
  expect(alert).not.toHaveBeenCalled();
  await late();
  expect(alert).toHaveBeenCalledWith('', 'End date should be greater than start date.');
  expect(await step(() => pickDay('Start Date', 2))).toMatchObject(between(2, 2));

  await pickDay('Start Date', 9);
  expect(await step(async () => refresh())).toMatchObject(between(-30, 45));
  expect(screen.UNSAFE_getAllByType(DateField).map(({ props }) => props.value)).toEqual([
    undefined,
    undefined,
  ]);
  await pickDay('End Date', 2);
  screen.unmount();
  await late();
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a row renews, shares and tells by the links that it has', async () => {
  const [quote, short, rollover] = ['https://a.in/', 'https://b.in/', 'https://c.in/'];
  const rows = [
    { renewal_link: quote, bitly_link: short, renewal_notice: ['https://a.in/notice.pdf'] },
    { renewal_link: '', bitly_link: short, renewal_notice: [] },
    { rollover_link: rollover, renewal_notice: null },
    { renewal_notice: '' },
  ];
  control.fail('fetchRenewals', 200, { results: rows });
  await open(RenewalsScreen);
  const tap = (label: string, row: number) => fireEvent.press(screen.getAllByLabelText(label)[row]);
  const opened = () => jest.mocked(navigate).mock.lastCall?.[1];
  const told = () => jest.mocked(alert).mock.lastCall!;

  tap('Renew Now', 0);
  expect(opened()).toEqual({ title: 'Motor Insurance', url: quote, showMenu: true });
  tap('Renew Now', 1);
  expect(opened()).toMatchObject({ url: quote });
  act(() => told()[2]!.find(({ text }) => text === 'Continue')!.onPress!());
  expect(opened()).toMatchObject({ url: short });
  tap('Renew Now', 2);
  expect(opened()).toMatchObject({ url: rollover });
  tap('Renew Now', 3);
  expect(told()[1]).toMatch(/^Sorry, we don’t have any online link/);

  tap('Share', 1);
  expect(share).toHaveBeenCalledWith({
    message: expect.stringMatching(/Motor Insurance.*\n\nhttps:\/\/b\.in\/$/),
  });
  jest.mocked(alert).mockClear();
  tap('Share', 2);
  expect(share).toHaveBeenCalledTimes(1);
  expect(told()[1]).toMatch(/online link/);

  expect(screen.getAllByLabelText('Renewal Notice')).toHaveLength(2);
  tap('Renewal Notice', 0);
  expect(openDocument).toHaveBeenCalledWith('https://a.in/notice.pdf', { title: 'Renewal Notice' });
  tap('Renewal Notice', 1);
  expect(told()[1]).toBe('Sorry, renewal notice for this case is not available with us.');
});

test('the colour of a due date counts calendar days', () => {
  const colours = [21, 20, 8, 7, 0, -3].map((days) => RenewalDueColour(`${day(days)}T23:30:00`));
  const [green, yellow, red] = ['#69e2ae', '#f99911', '#f95f5f'];
  expect(colours).toEqual([green, yellow, yellow, red, red, red]);
});
