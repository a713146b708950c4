/*
 * Runs the actions of this feature against the real store and the in-process sample backend, and
 * checks both what was sent and what the slice kept. A table covers the lists that follow one
 * pattern; the tests below it cover the order of the clearing actions, a failed call and an action
 * of another slice. The store is shared by the whole file, so what one test leaves in the slice
 * can still be there for the next.
 */
import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import { onAction } from '../../../store/listen';
import * as orders from './orders';
import * as policies from './policies';
import * as requests from './requests';

// Jest hoists this above the imports, so the modules under test get the in-process backend when
// they first load platform/http. It is the same module that backend is imported from, so control
// sees their calls.
jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control, signIn } = backend;
/**
 * Read through a function because the reducer replaces the state; a slice kept in a variable would
 * go stale after a change.
 */
const slice = () => store.getState().app.transactionsV2;
const seen = () => control.calls.at(-1)!;

let executive_code: string;
beforeEach(() => {
  control.reset();
  const session = signIn();
  executive_code = session.user.executive_code!;
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
});

/**
 * The field must be one of the slice's own keys, and sent lists just the parameters to compare.
 * The thunk is built inside ask because executive_code is still undefined while the table is made;
 * beforeEach sets it later.
 */
type Case = [field: keyof ReturnType<typeof slice>, ask: () => Thunk<Promise<unknown>>, sent: object];
const lists: Case[] = [
  [
    'twoWheelerDetails',
    () => policies.getTwoWheelerTransaction({ executive_code }),
    {
      coverage_type: '0',
      vehicle_type: '1',
      page: '1',
      day: '',
      payment_status: '',
      registration_number: '',
    },
  ],
  [
    'privateCarDetails',
    () => policies.getPrivateCarTransaction({ executive_code, page: 2 }),
    { vehicle_type: '0', page: '2' },
  ],
  [
    'cvDetails',
    () => policies.getCVTransaction({ executive_code, customer_name: 'A&B #1' }),
    { customer_name: 'A&B #1', page: '1' },
  ],
  ['healthDetails', () => policies.getHealthTransaction({ executive_code }), { day: 'ALL' }],
  ['lifeDetails', () => policies.getLifeTransactionList({ executive_code }), { day: '' }],
  ['cvInsurerDetails', () => policies.getCVInsurerList(executive_code), { product: 'CV' }],
  ['lifeInsurerDetails', () => policies.getLifeInsurerList(executive_code), { product: 'Life' }],
  ['zvhealthDetails', () => orders.getZVHealthTransaction(), { page_no: '1', date: '' }],
  ['zvhealthCards', () => orders.getCardsDetails(), {}],
  [
    'zvlifeDetails',
    () => orders.getZVLifeTransaction({ customer_name: 'Asha & Co', date: '01/04/2024,30/04/2024' }),
    { customer_name: 'Asha & Co', date_range: '01/04/2024,30/04/2024', list_data: 'SUCCESS' },
  ],
  ['cardDetails', () => orders.getCardTransaction({ page_no: 2 }), { page_no: '2' }],
  ['cardLenders', () => orders.getLenderList(), {}],
  ['zvloan', () => orders.getZVLoanTransaction(), { page: '1' }],
  [
    'zvhAutoLoanDetails',
    () => orders.getZVAutoLoanLeads({ partner_id: executive_code }),
    { page_size: '10' },
  ],
  [
    'zvAutoLoanDisbursal',
    () => orders.getAutoLoanDisbursal({ partner_id: executive_code }),
    { is_transaction: 'true' },
  ],
  ['ckycMotorData', () => requests.getCkycMotor({ executive_code, page: 1 }), { page: '1' }],
  ['openRequestDetails', () => requests.getOpenRequest(1), { page: '1' }],
  ['openResolvedDetails', () => requests.getResolvedRequest(1), { page: '1' }],
  ['policyOpenData', () => requests.getTransactionPolicyOpenRequest(1), { page: '1' }],
];

test.each(lists)('the reply is kept in %s', async (field, ask, sent) => {
  const reply = await store.dispatch(ask());
  expect(reply).toBeTruthy();
  // Identity, not equality: the slice must hold the very object that the dispatch resolved to.
  expect(slice()[field]).toBe(reply);
  expect([slice().loading, slice().isRequesting]).toEqual([false, false]);
  expect(seen().params).toMatchObject(sent);
});

test('the loan lenders are kept without the record around them', async () => {
  await store.dispatch(orders.getLoanLenderList());
  expect(slice().loanLenders).toEqual(expect.arrayContaining([expect.any(String)]));
});

test('the recovery list is asked for by the number of the partner', async () => {
  // Shadows the outer executive_code: this list is asked for with the user's executive, not with
  // the code that the other lists send.
  const executive_code = store.getState().app.user.auth.data?.user?.executive;
  const reply = await store.dispatch(
    requests.getPypList({ executive_code, dateStart: '2024-04-01', dateEnd: '' }),
  );
  expect(slice().PYPData).toBe(reply);
  expect(seen().params).toMatchObject({ start_date: '2024-04-01', end_date: '' });
});

test('old motor pages are cleared where it is asked for, before the new one comes', async () => {
  await store.dispatch(policies.getPrivateCarTransaction({ executive_code }));
  await store.dispatch(policies.getCVTransaction({ executive_code }));
  const types: string[] = [];
  const stop = ['TRANSACTION_LOADING', 'CLEAR_PRIVATECAR_TRANSACTION', 'CLEAR_CV_TRANSACTIONS'].map((type) =>
    onAction(type, () => types.push(type)),
  );
  // All four start without waiting, so the log holds what they dispatch before their replies. The
  // two calls for page 2 log one TRANSACTION_LOADING each, and slice(2) drops them; after that the
  // car clears and then loads, while the commercial vehicle loads and then clears.
  const pages = [
    policies.getPrivateCarTransaction({ executive_code, page: 2 }),
    policies.getCVTransaction({ executive_code, page: 2 }),
    policies.getPrivateCarTransaction({ executive_code, clearPreviousData: true }),
    policies.getCVTransaction({ executive_code }),
  ].map((ask) => store.dispatch(ask));
  stop.forEach((end) => end());
  expect(types.slice(2)).toEqual([
    'CLEAR_PRIVATECAR_TRANSACTION',
    'TRANSACTION_LOADING',
    'TRANSACTION_LOADING',
    'CLEAR_CV_TRANSACTIONS',
  ]);
  // Checked before any reply is awaited; the wait after it keeps late replies out of the next
  // test.
  expect([slice().privateCarDetails, slice().cvDetails]).toEqual([null, null]);
  await Promise.all(pages);
});

test('asking for one request list empties all five; a failure leaves them so and ends the busy state', async () => {
  await store.dispatch(requests.getOpenRequest(1));
  control.fail('ckycMotor');
  const asked = store.dispatch(requests.getCkycMotor({ executive_code, page: 1 }));
  // Read before the await: the start action has gone out synchronously, and the reply has not come
  // yet.
  expect(slice().isRequesting).toBe(true);
  expect(await asked).toBeUndefined();
  expect(slice()).toMatchObject({
    isRequesting: false,
    openRequestDetails: [],
    PYPData: [],
    ckycMotorData: [],
  });
  expect(slice().type).toBe('CLEAR_TRANSACTION_V2');
});

test('the answer to the closed requests of another slice ends the busy state and nothing else', () => {
  store.dispatch({ type: 'GET_POLICY_OPEN_PENDING' });
  // Taken after the pending action, so the end of the busy state is the one difference allowed.
  const before = slice();
  store.dispatch({ type: 'GET_POLICY_CLOSE_SUCCESS', payload: { data: [1] } });
  expect(slice()).toEqual({ ...before, isRequesting: false });
});
