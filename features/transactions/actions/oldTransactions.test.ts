import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import { cvTransactionSuccess, searchTransactionSuccess } from '../slices/transactions';
import * as old from './oldTransactions';
import * as trivona from './trivona';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control, signIn } = backend;
const slice = () => store.getState().app.transactions;
const orders = () => store.getState().app.trivona;

let code: string;
beforeEach(() => {
  control.reset();
  const session = signIn();
  code = session.user.executive_code!;
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
});

type Case = [field: keyof ReturnType<typeof slice>, ask: () => Thunk<Promise<unknown>>, sent: object];
const days = { startDate: '2024-01-01', endDate: '2024-01-31' };
const lists: Case[] = [
  [
    'motorTransaction',
    () => old.fetchMotorTransaction(code, 2, '2024-01-01', '2024-01-31', 'a&b'),
    { ...days, page: '2', query: 'a&b' },
  ],
  ['cvTransaction', () => old.getLegacyCVTransaction(code, 1), { startDate: '', query: '' }],
  ['odTransaction', () => old.getODTransaction(code, 1), { endDate: '' }],
  ['tpTransaction', () => old.fetchTpTransaction(code, 1), { query: '' }],
  ['healthTransaction', () => old.fetchHealthTransaction(code, 3), { page: '3' }],
  ['rpaTransaction', () => old.rpaHealthTransaction(code, 1), { page: '1' }],
  ['lifeTransaction', () => old.fetchLifeTransaction(code, 1, '2024-01-31', '2024-01-01'), days],
  ['recentProposals', () => old.getRecentProposal(code, 1), { page: '1' }],
  ['searchTransaction', () => old.searchEndorsementTransactions(code, '12'), { query: '12' }],
  ['searchCvTransaction', () => old.searchCVEndorsementTransactions(code, '12'), { query: '12' }],
  ['searchTpTransaction', () => old.searchTpEndorsementTransactions(code, '12'), { query: '12' }],
  ['searchOdTransaction', () => old.searchOdEndorsementTransactions(code, '12'), { query: '12' }],
];

test.each(lists)('the reply is kept in %s', async (field, ask, sent) => {
  const reply = await store.dispatch(ask());
  expect(reply).toBeTruthy();
  expect(slice()[field]).toBe(reply);
  expect(slice().loading).toBe(false);
  expect(control.calls.at(-1)!.params).toMatchObject(sent);
});

test('proposals and commercial vehicles share a type but not their lists', async () => {
  const proposals = await store.dispatch(old.getRecentProposal(code, 1));
  store.dispatch(cvTransactionSuccess({}));
  expect(slice()).toMatchObject({ type: 'recentProposals', cvTransaction: {} });
  expect(slice().recentProposals).toBe(proposals);

  const next = store.dispatch(old.getRecentProposal(code, 2));
  expect(slice().recentProposals).toBe(proposals);
  await next;
  const anew = store.dispatch(old.getRecentProposal(code, 1));
  expect(slice()).toMatchObject({ type: 'ProposalsProcess', recentProposals: null });
  await anew;
  store.dispatch(searchTransactionSuccess(null));
  expect(slice()).toMatchObject({ type: 'recentProposals', searchTransaction: null });
});

test('orders come page by page; any start empties the lists and keeps the update flag', async () => {
  store.dispatch({ type: 'VERSION_UPDATE_SUCCESS', payload: true });
  const page = await store.dispatch(trivona.getOrderList(3));
  expect(control.calls.at(-1)!.params).toEqual({ page_no: '3' });
  expect(orders()).toMatchObject({ isRequesting: false, is_update: true });
  expect(orders().orderDetails).toBe(page);

  control.fail('getLifeTransaction');
  const failing = store.dispatch(trivona.getTrivonaLifeList(2));
  expect(orders()).toMatchObject({ isRequesting: true, orderDetails: [], trivonaLife: [], is_update: true });
  expect(await failing).toBeUndefined();
  expect(orders()).toMatchObject({ type: 'UPDATE_ORDER_FAIL', isRequesting: false, orderDetails: [] });

  await store.dispatch(trivona.getTrivonaLifeList(2));
  store.dispatch({ type: 'GET_ORDER_STATUS_PROCESSING' });
  expect(orders().trivonaLife).toMatchObject({ transaction_details: expect.any(Array) });
});
