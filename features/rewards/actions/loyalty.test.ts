import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import type { ScratchCardItem } from '../slices/loyalty';
import {
  getCarousalLoyalty,
  getLoyaltyHistory,
  getLoyaltyTask,
  getLoyaltyTransactions,
  getLoyaltyUrl,
} from './coins';
import { getContestDetails } from './contest';
import { getQuizQuestions, getSpinData, submitSpin, verifyQuizAnswer } from './games';
import { getLoyaltyDashboard } from './loyalty';
import { getScratchApi, updateScratchApi, updateScratchContestApi } from './scratchCards';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control } = backend;
const loyalty = () => store.getState().app.loyalty;
const dialog = () => store.getState().common.modal.props?.message;

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  control.reset();
  const session = backend.signIn();
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
});
afterEach(() => jest.useRealTimers());

test('the loyalty home gets its lists, and an outside store its address', async () => {
  await store.dispatch(getLoyaltyTask({ type: 'event' }));
  await store.dispatch(getLoyaltyTransactions({}));
  await store.dispatch(getLoyaltyHistory());
  await store.dispatch(getCarousalLoyalty());
  const { url } = (await store.dispatch(getLoyaltyUrl()))!;
  expect(loyalty()).toMatchObject({
    url,
    tasks: [{ coins: 150 }, { coins: 300 }],
    transactions: { current_page: 1, next_page: 2 },
    history: expect.any(Array),
    carousalLoyaltyData: { BEST_DEALS: expect.any(Array) },
  });
  const sent = control.calls.map(({ params }) => params);
  expect(sent[0]).toMatchObject({ type: 'event', status: '' });
  expect(sent[1]).toMatchObject({ page_no: '1', status: 'all' });
});

test.each([[''], [{ detail: 'closed' }], [null]])(
  'a store link that is no address is a failure: %j',
  async (body) => {
    control.fail('redirectUrl', 200, body);
    expect(await store.dispatch(getLoyaltyUrl())).toBeUndefined();
    jest.runAllTimers();
    expect(dialog()).toBe('Something went wrong');
  },
);

test('of two lists of tasks the one asked for last stays', async () => {
  const release = control.hold('getPendingTasks');
  const rules = store.dispatch(getLoyaltyTask({ type: 'rule' }));
  await store.dispatch(getLoyaltyTask({ type: 'event' }));
  release();
  expect(await rules).toBeUndefined();
  expect(loyalty().tasks).toHaveLength(2);
});

test('prizes are paid out once, and a game opens again when its time has come', async () => {
  const coins = async () => (await store.dispatch(getLoyaltyDashboard()))!.redeemable_coins!;
  const before = await coins();
  const answer = { questionId: 'question-1', answer: 'Own damage' };
  expect(await store.dispatch(verifyQuizAnswer(answer))).toMatchObject({ answer_status: 'CORRECT' });
  expect(loyalty().quizAnswer).not.toBeNull();
  await store.dispatch(getQuizQuestions());
  expect(loyalty().quizAnswer).toBeNull();

  await store.dispatch(getSpinData());
  const [fifty, , voucher] = loyalty().spin as { id: number }[];
  await store.dispatch(submitSpin(fifty.id));
  expect(await store.dispatch(submitSpin(voucher.id))).toHaveProperty('redemption_url');
  expect(await store.dispatch(submitSpin(fifty.id))).toBeUndefined();
  expect(await coins()).toBe(before + 150);

  const closed = await store.dispatch(getSpinData());
  expect(closed).toEqual({ message: expect.any(String), expiry_time: expect.any(String) });
  jest.setSystemTime(Date.parse((closed as { expiry_time: string }).expiry_time) - 1);
  expect(await store.dispatch(getSpinData())).toEqual(closed);
  jest.advanceTimersByTime(1);
  expect(await store.dispatch(getSpinData())).toHaveLength(6);

  control.fail('spinData', 200, { id: 1 });
  expect(await store.dispatch(getSpinData())).toBeUndefined();
});

test('a scratched card is reported and the cards are fetched anew; a failed report leaves it covered', async () => {
  const isScratched = () => loyalty().scratchCards!.data![0].is_scratched;
  await store.dispatch(getScratchApi());
  const { scratch_card_unique_code } = loyalty().scratchCards!.data![0];
  control.fail('updateScratchCardNew');
  expect(await store.dispatch(updateScratchContestApi({ scratch_card_unique_code }))).toBeUndefined();
  expect(isScratched()).toBe(false);
  await store.dispatch(updateScratchContestApi({ scratch_card_unique_code }));
  await new Promise(setImmediate);
  expect(isScratched()).toBe(true);

  const codes = { scratch_card_unique_codes: 'CARD103', param: { is_scratched: true } };
  await store.dispatch(updateScratchApi(codes));
  await new Promise(setImmediate);
  expect(loyalty().scratchCards!.data![2].is_scratched).toBe(true);
  expect(loyalty().scratchcardCount).toEqual({ scratch_card_count: 2 });
});

test.each([
  { found: ['B', 'D'], left: ['A', 'B new', 'C'] },
  { found: ['D'], left: ['A', 'C'] },
])('one card is replaced by its new record, or leaves the list: $found', ({ found, left }) => {
  const card = (code: string, offer_name = code): ScratchCardItem => ({
    scratch_card_unique_code: code,
    offer_name,
  });
  store.dispatch({ type: 'GET_SCRATCH_CARD', payload: ['A', 'B', 'C'].map((code) => card(code)) });
  const data = { data: found.map((code) => card(code, `${code} new`)) };
  store.dispatch({ type: 'GET_SCRATCH_CARD_UPDATE', payload: { data, scratchCardId: 'B' } });
  expect(loyalty().scratchCards!.data!.map(({ offer_name }) => offer_name)).toEqual(left);
});

test('running and past contests stay apart', async () => {
  const headers = { authorization: `Bearer ${store.getState().app.user.auth.data!.token}` };
  await store.dispatch(getContestDetails('SP10001', 0, headers));
  await store.dispatch(getContestDetails('SP10001', 2, headers));
  const { contestDetails, contestDetailsPrevious } = store.getState().app.contest;
  expect(contestDetails!.contest_payouts).toHaveLength(2);
  expect(contestDetailsPrevious!.contest_payouts).toHaveLength(1);
});
