import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import * as leads from './leads';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control, signIn } = backend;
const slice = () => store.getState().app.leads;
const days = ['2026-01-01', '2026-02-01'] as const;

beforeEach(() => {
  control.reset();
  store.dispatch({ type: 'user:setAMSToken', payload: { token: signIn().token } });
});

type Case = [field: keyof ReturnType<typeof slice>, api: string, ask: Thunk<Promise<unknown>>, sent: object];
const window = { start_date: days[0], end_date: days[1] };
const lists = { ...window, executive: 'E1', query: 'A&B', filterdata: '2W,CO', page: '2' };
const listArgs = ['E1', ...days, 'A&B', ['2W', 'CO'], 2] as const;
const [executive, , , query, filter] = listArgs;
const quotes = { search: 'Rao', page: '3', startdate: days[0], enddate: days[1] };
/** Two pairs of calls have one address, and go by one name. */
const cases: Case[] = [
  ['renewalsTransaction', 'fetchRenewals', leads.fetchRenewals(...listArgs), lists],
  ['renewalsHealth', 'healthRenewals', leads.getLegacyHealthRenewals(...listArgs), lists],
  ['renewalsLife', 'lifeRenewals', leads.getLifeRenewals(...listArgs), lists],
  ['renewalsCv', 'cvrenewals', leads.getCvRenewals(...listArgs), lists],
  ['previouslyLost', 'previouslyLost', leads.getPreviouslyLost(executive, ...days, query, filter), window],
  ['previouslyQuote', 'quoteLink', leads.getPreviouslyQuote('E1', 7), { executive: 'E1', id: '7' }],
  ['motorLeads', 'motorLeads', leads.fetchMotorLeads('E1'), { exec_code: 'E1' }],
  ['lifeInsurance', 'lifeInsurance', leads.fetchLifeInsurance('Rao', 3, ...days), quotes],
  ['healthSave', 'healthSaveQuote', leads.fetchhealthSaveQuote('E1', 'Rao', 3, ...days), quotes],
  ['lifeSaveQuote', 'healthSaveQuote', leads.getLifeSaveQuote('E1', 'Rao', 3, ...days), quotes],
  ['savedQuotes', 'savedQuotesMotor', leads.getSavedQuotesMotor(...days, 'Rao', 3), { search_query: 'Rao' }],
  ['healthDelete', 'lifeDeleteQuote', leads.fetchhealthDeleteQuote('E1', { ids: [1] }), { executive }],
  ['lifeDeleteQuote', 'lifeDeleteQuote', leads.lifeQuoteDelete('E1', { ids: [1] }), { executive }],
  [
    'deleteSavedQuotes',
    'savedQuotesMotorDelete',
    leads.deleteSavedQuotesMotor('E1', { ids: [1] }),
    { executive_code: 'E1' },
  ],
];

test.each(cases)(
  '%s keeps the last reply that came, and leaves the others alone',
  async (field, api, ask, sent) => {
    const before = slice();
    const reply = { message: 'whatever came' };
    control.fail('*', 200, reply);
    await store.dispatch(ask);
    expect(slice()).toEqual({ ...before, [field]: reply });
    expect(control.calls.at(-1)).toMatchObject({ api, params: sent });

    control.fail('*', 500);
    await store.dispatch(ask);
    expect(slice()[field]).toEqual(reply);
  },
);

test('the saved quotes are cleared without a request', () => {
  store.dispatch({ type: 'savedQuote', payload: { savedQuotes: [1] } });
  store.dispatch(leads.resetSavedQuotesMotorData());
  expect(slice().savedQuotes).toBeNull();
  expect(control.calls).toHaveLength(0);
});

test.each([
  ['zovimoV1.acceptedLeadEmail', leads.submitAcceptedLeadEmailQuotes(7)],
  ['zovimo.rpaLeadsEmailQuotes', leads.submitRPAEmailQuotes(7, 'u-1')],
])('%s tells that the quotes were mailed', async (api, mail) => {
  control.fail(api, 200, {});
  await store.dispatch(mail);
  expect(store.getState().common.message).toBe('Successfully sent email to customer!!');
  store.dispatch({ type: 'common:updateMessage', payload: { message: null } });
});
