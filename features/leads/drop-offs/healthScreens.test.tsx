import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType } from 'react';
import { Alert } from 'react-native';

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
import * as navigation from '../../../utils/navigation';
import { HealthProposalLeads, ZVHealthLeads } from './healthScreens';
import { ZVLifeLeads } from './ZVLifeLeads';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control } = backend;

beforeEach(beginSignedIn);
afterEach(() => jest.restoreAllMocks());

type Case = [
  api: string,
  Screen: ComponentType,
  atFirst: object,
  choices: string[],
  sent: object,
  field: string,
  searched: object,
];
const cases: Case[] = [
  [
    'getHealthProposals',
    HealthProposalLeads,
    { day: 'All', members: '', custom_dates: '' },
    ['Custom', 'All'],
    { day: 'All', custom_dates: '01-04-2024,30-04-2024', members: 'individual,family' },
    'Contact Number',
    { contact_no: 'A&B Traders Pune', customer_name: '' },
  ],
  [
    'getZVHealthProposals',
    ZVHealthLeads,
    { start_date: '', end_date: '', category: '', status: '', plan_type: '' },
    ['Custom', 'Zovimo Health Gold', 'Zovimo Health Silver', 'Pending', 'Failed', 'All'],
    {
      start_date: '2024-04-01',
      end_date: '2024-04-30',
      category: 'Zovimo Health Gold,Zovimo Health Silver',
      status: '3,2',
      plan_type: '1,2',
    },
    'Proposer Name',
    { name: 'A&B,Traders Pune', name_cat: 'p' },
  ],
  [
    'getZVLifeProposals',
    ZVLifeLeads,
    { list_data: 'PENDING' },
    ['Custom', 'ZV Velmora Wellness', 'ZV Velmora Gold', 'Failed'],
    {
      date_range: '01/04/2024,30/04/2024',
      plan_name: 'ZV Insta Tele,ZV Velmora Gold',
      status: 'FAILURE',
    },
    'Policy No',
    { policy_no: 'A&B Traders Pune' },
  ],
];

test.each(cases)('%s gets filter and search as its service wants them', async (...given) => {
  const [api, Screen, atFirst, choices, sent, field, searched] = given;
  await open(Screen);
  expect(asked(api)[0]).toMatchObject(atFirst);
  await filter(...choices);
  expect(asked(api).at(-1)).toMatchObject(sent);
  await search(field, 'A&B Traders Pune');
  expect(asked(api).at(-1)).toMatchObject({ ...sent, ...searched });
});

test.each([
  ['getHealthProposals', HealthProposalLeads, 'zvhealthproposalleads'],
  ['getZVHealthProposals', ZVHealthLeads, 'zvhealthleads'],
] as const)('%s no longer holds the rows that were ticked and deleted', async (api, Screen, page) => {
  const held = () => store.getState().app.proposals[page]!.results!.map(({ id }) => id);
  control.setRows(api, 5);
  await open(Screen);
  const before = held();
  for (const row of [1, 3])
    fireEvent.press(screen.getAllByRole('checkbox', { name: /^Select (?!All)/ })[row]);
  fireEvent.press(screen.getByLabelText('Delete selected'));
  fireEvent.press(screen.getByLabelText('Delete'));
  await settle();
  expect(held()).toEqual([before[0], before[2], before[4]]);
  expect(screen.getByText('Leads deleted successfully')).toBeTruthy();
});

test('after a deletion all rows show, and the filter stands for the next search', async () => {
  await open(HealthProposalLeads);
  await filter('All');
  fireEvent.press(screen.getAllByRole('checkbox', { name: /^Select (?!All)/ })[0]);
  fireEvent.press(screen.getByLabelText('Delete selected'));
  fireEvent.press(screen.getByLabelText('Delete'));
  await settle();
  expect(screen.getByRole('button', { name: 'Filter' })).toBeTruthy();
  await search('Contact Number', '98');
  expect(asked('getHealthProposals').at(-1)).toMatchObject({
    members: 'individual,family',
    contact_no: '98',
  });
});

test('a refresh that takes the ticks away also takes back the question whether to delete', async () => {
  await open(HealthProposalLeads);
  const release = control.hold('getHealthProposals');
  refresh();
  fireEvent.press(screen.getAllByRole('checkbox', { name: /^Select (?!All)/ })[0]);
  fireEvent.press(screen.getByLabelText('Delete selected'));
  expect(screen.getByText('Are you sure you want to delete 1 lead?')).toBeTruthy();
  act(release);
  await waitFor(() => expect(screen.queryByLabelText('Delete')).toBeNull());
});

test('the button of an order follows its state, and an expired journey says so', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  control.pageSize = 12;
  await open(ZVHealthLeads);
  const orders = store.getState().app.proposals.zvhealthleads!.results!;
  const labels: Record<number, string> = { 2: 'Failure', 6: 'Pay Now' };
  const buttons = screen.getAllByLabelText(/^(Failure|Pay Now)$/);
  const payable = orders.filter(({ action }) => action !== 3).slice(0, buttons.length);
  expect(buttons.map((button) => button.props.accessibilityLabel)).toEqual(
    payable.map(({ action }) => labels[action!]),
  );
  for (const button of buttons) fireEvent.press(button);
  const links = payable.flatMap(({ complete_status }) => complete_status ?? []);
  expect(navigate.mock.calls).toEqual(links.map((url) => ['WebView', { title: '', url }]));
  expect(links.length).toBeLessThan(payable.length);
  expect(alert).toHaveBeenCalledTimes(payable.length - links.length);
});

test('a link that is on its way to the customer is not sent twice', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  await open(ZVLifeLeads);
  const release = control.hold('shareLink');
  const press = (row: number) => fireEvent.press(screen.getAllByLabelText('Share Link')[row]);
  press(0);
  press(0);
  press(1);
  await settle();
  expect(asked('shareLink')).toHaveLength(2);
  act(release);
  await settle();
  for (const [title, message] of alert.mock.calls)
    expect([title, message]).toEqual(['', expect.stringMatching(/^The link has been sent to/)]);
  expect(alert).toHaveBeenCalledTimes(2);
  press(0);
  await settle();
  expect(asked('shareLink')).toHaveLength(3);
});
