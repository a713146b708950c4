import { Answer, send } from '../../platform/http';
import { store } from '../../store';
import { fetchList, LIST_CODES } from './codes';
import { getInsurerList, getNcbEndorsementList, resetSearchResponse, resetSearchResult } from './fetchers';

jest.mock('../../platform/http', () => ({ ...jest.requireActual('../../platform/http'), send: jest.fn() }));

const common = () => store.getState().common;
const names = () => common().searchResult.map(({ name }) => name);

/** Lets the test answer a request when it likes. */
const nextCall = () => {
  let answer = (_: Answer) => {};
  jest.mocked(send).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  return (list: unknown, status = 200) => answer(new Answer(status, JSON.stringify(list), () => null));
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: new Date(2025, 5, 15), doNotFake: ['nextTick', 'setImmediate'] });
  store.dispatch(resetSearchResult());
});

test('every code has its list', () => {
  const codes = Object.values(LIST_CODES);
  expect([codes.length, new Set(codes).size]).toEqual([69, 69]);
  expect(codes).toEqual(expect.arrayContaining([1, 65, 67, 68, 70, 100]));
});

test.each([
  ['NCB', undefined, ['0%']],
  ['NCB', { modelId: 2025 }, ['0%']],
  ['NCB', { modelId: '2022' }, ['0%', '20%', '25%']],
  ['NCB', {}, ['0%', '20%', '25%', '35%', '45%', '50%']],
  ['NCB', { modelId: 2026 }, []],
  ['MANUFACTURER_YEAR', { modelId: '2022' }, [2022, 2023]],
  ['AGE_RELATION', { modelId: 2 }, ['Select', 'Self', 'Father', 'Mother']],
  ['AGE_RELATION', { modelId: '' }, ['Select', 'Self', 'Spouse', 'Father', 'Mother']],
  ['AGE_SELECTED', { modelId: 3 }, []],
  ['LIST_LIFE_PROTECTION_POLICY_TERM', { modelId: '79' }, [84, 85, 'Whole Life']],
  ['LIST_LIFE_PROTECTION_POLICY_TERM', { modelId: 82 }, ['Whole Life']],
  ['CITY', undefined, []],
] as const)('%s for %j', async (name, query, expected) => {
  await store.dispatch(fetchList(LIST_CODES[name], query));
  expect(names()).toEqual(expected);
});

test.each([
  ['AGE_SELECTED', 5, 64, [1, '36 yrs.'], [64, '99 yrs.']],
  ['AGE_SELECTED', '', 82, [1, '18 yrs.'], [82, '99 yrs.']],
  ['CHILD_AGE_SELECTED', '', 27, ['0', 'Select'], ['26', '25 yrs.']],
  ['LIST_AGE_LIFE', '', 36, [0, '25 Year'], [35, '60 Year']],
  ['LIST_LIFE_SUM_ASSURED', '', 11, [50, '5,00,000'], [100, '10,00,000']],
  ['LIST_LIFE_ANNUAL_PREMIUM', '', 18, [15, '15,000'], [100, '1,00,000']],
  ['INTEREST_CROREPATI', '', 8, [8, '8 %'], [15, '15 %']],
] as const)('%s for "%s" runs from one end to the other', async (name, modelId, count, first, last) => {
  await store.dispatch(fetchList(LIST_CODES[name], { modelId }));
  const pairs = common().searchResult.map((entry) => [entry.id, entry.name]);
  expect([pairs.length, pairs[0], pairs.at(-1)]).toEqual([count, first, last]);
});

test.each([
  ['2025-01-05', 2024, 'November'],
  ['2025-01-09', 2024, 'December'],
  ['2025-02-08', 2024, 'December'],
  ['2025-02-09', 2025, 'January'],
  ['2025-03-08', 2025, 'January'],
  ['2025-03-09', 2025, 'February'],
])('on %s the last statement is of %i, %s', async (today, year, month) => {
  jest.setSystemTime(new Date(`${today}T12:00:00`));
  await store.dispatch(fetchList(LIST_CODES.LIST_PASSBOOK_YEAR));
  expect([names()[0], names().at(-1)]).toEqual(['2018', String(year)]);
  await store.dispatch(fetchList(LIST_CODES.LIST_PASSBOOK_MONTH, { modelId: year }));
  expect([names()[0], names().at(-1)]).toEqual(['January', month]);
  await store.dispatch(fetchList(LIST_CODES.LIST_PASSBOOK_MONTH, { modelId: 2018 }));
  expect([names()[0], names().at(-1)]).toEqual(['April', 'December']);
});

test('a picker never shows the late list of another or of a form, which gets its own', async () => {
  const answerPicker = nextCall();
  const picker = store.dispatch(fetchList(LIST_CODES.FINANCIER));
  const answerForm = nextCall();
  const form = store.dispatch(getInsurerList());
  store.dispatch(resetSearchResponse());
  await store.dispatch(fetchList(LIST_CODES.CLAIM));

  answerPicker([{ id: 1, name: 'A Bank' }]);
  await picker;
  answerForm([{ id: 2, name: 'An Insurer' }]);
  expect(await form).toEqual([{ id: 2, name: 'An Insurer' }]);
  expect(await store.dispatch(getNcbEndorsementList(1))).toEqual([{ id: 1, name: '0%' }]);
  expect(names()).toEqual(['Yes', 'No']);
});

test('pin codes are searched from the fifth character on, and only what becomes of the newest text is told', async () => {
  const type = (text?: string) => store.dispatch(fetchList(LIST_CODES.HEALTH_PIN_CODE, undefined, text));
  await type();
  await type('4110');
  expect(send).not.toHaveBeenCalled();

  const answers = [nextCall(), nextCall()];
  const searches = [type('41100'), type('411001')];
  answers[1]([{ id: 1, name: '411001', city_name: 'Pune' }]);
  answers[0]({}, 500);
  await Promise.all(searches);
  jest.runOnlyPendingTimers();
  expect(common().modal.type).toBeNull();
  expect(common().searchResultPin.map(({ name }) => name)).toEqual(['411001 - Pune']);
});
