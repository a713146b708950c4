import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Alert } from 'react-native';

import * as router from '../../../api/router';
import { asked, beginSignedIn, open, refresh, settle } from '../../../components/list/listTest';
import { DateField } from '../../../platform/DateField';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import * as navigation from '../../../utils/navigation';
import type { AdvisorCasePage } from '../slices/advisor';
import { AdvisorScreen } from './AdvisorScreen';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control } = backend;
const press = async (label: string, at = 0) => {
  fireEvent.press(screen.getAllByLabelText(label)[at]);
  await settle();
};
const lastAsked = () => asked('caselist').at(-1);
const dayFrom = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

beforeEach(beginSignedIn);
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the day and the status of the cases go out together', async () => {
  const shoot = jest.spyOn(ZVFirebase, 'shootEvent').mockReturnValue();
  await open(AdvisorScreen);
  expect(lastAsked()).toMatchObject({ date: '', status: '' });

  await press('Filter');
  await press('Not connected');
  expect(lastAsked()).toMatchObject({ date: '', status: 'not connected' });

  const chips: [label: string, date: string, event: string][] = [
    ['Tomorrow', dayFrom(1), 'AdvisorTommorow'],
    ['Today', dayFrom(0), 'AdvisorToday'],
    ['All', '', 'AdvisorAll'],
  ];
  for (const [label, date, event] of chips) {
    await press(label);
    expect(lastAsked()).toMatchObject({ date, status: 'not connected' });
    expect(shoot).toHaveBeenLastCalledWith(event);
  }
  act(() => screen.UNSAFE_getByType(DateField).props.onChange(new Date(2024, 3, 1)));
  await settle();
  expect(lastAsked()).toMatchObject({ date: '2024-04-01', status: 'not connected' });
  expect(screen.getByText('2024-04-01')).toBeTruthy();
  expect(screen.getByText('No data found.')).toBeTruthy();

  await press('Filter');
  await press('Reset');
  await press('Today');
  expect(lastAsked()).toMatchObject({ date: dayFrom(0), status: '' });
  expect(screen.getByText('Choose A Date')).toBeTruthy();
});

test('options that did not load are asked for again in the sheet', async () => {
  store.dispatch({ type: 'OPTION_LIST_SUCCESS', payload: { data: [] } });
  control.fail('optionlist', 500, {}, 2);
  await open(AdvisorScreen);
  await press('Filter');
  fireEvent.press(screen.getByText(/did not load/));
  await settle();
  expect(screen.getByLabelText('Not connected')).toBeTruthy();
});

test('past midnight the further pages still belong to the day of the first one', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  control.pageSize = 1;
  await open(AdvisorScreen);
  control.calls.length = 0;
  const date = dayFrom(0);
  fireEvent.press(screen.getByLabelText('Today'));
  jest.setSystemTime(dayjs().add(1, 'day').toDate());
  await settle();
  expect(asked('caselist')).toMatchObject(['1', '2', '3'].map((current_page) => ({ current_page, date })));

  refresh();
  await settle();
  expect(lastAsked()).toMatchObject({ date: dayFrom(0) });
});

test('what the partner does about a case goes to that case and its last call', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  const send = jest.spyOn(router, 'advisorApiRouter');
  control.pageSize = 25;
  await open(AdvisorScreen);
  const { data = [] } = store.getState().app.advisor.partner_history as AdvisorCasePage;
  const [first, second] = data;
  const ok = async () => {
    act(() => alert.mock.lastCall![2]![0].onPress!());
    await settle();
  };

  await press('Add Notes', 0);
  await press('Save Notes');
  expect(alert.mock.lastCall![1]).toBe('Please write some description');
  fireEvent.changeText(screen.getByLabelText('Notes'), ' ');
  await press('Save Notes');
  const call_sid = first.call_details![0].call_sid;
  expect(send).toHaveBeenLastCalledWith('updateNotes', { case_id: first.case_id, call_sid, notes: ' ' });
  await ok();

  expect(second.call_count).toBe(0);
  await press('Add Notes', 1);
  fireEvent.changeText(screen.getByLabelText('Notes'), 'Later');
  await press('Save Notes');
  const { case_id } = second;
  expect(send).toHaveBeenLastCalledWith('updateNotes', { case_id, call_sid: '', notes: 'Later' });
  await ok();

  await press('Cancel Call', 1);
  await press('Wrong number');
  fireEvent.press(screen.getAllByLabelText('Cancel Call').at(-1)!);
  await settle();
  expect(send).toHaveBeenLastCalledWith('updateRemark', { case_id, remark: 'Wrong number' });
  await ok();

  const closed = data.findIndex(({ status }) => status === 'closed');
  send.mockClear();
  await press('Call Back', closed);
  expect(send).not.toHaveBeenCalled();
  fireEvent.press(screen.getAllByLabelText(/^Call history/)[closed]);
  const { call_details, partner_name } = data[closed];
  expect(navigate).toHaveBeenCalledWith('ChatScreen', { data: call_details, partner_name });
});
