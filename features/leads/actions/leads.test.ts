import { Alert } from 'react-native';

import * as sharing from '../../../platform/share';
import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import { hideModal } from '../../../store/common/plain';
import { onAction } from '../../../store/listen';
import * as toasts from '../../../utils/toast';
import { pause } from '../../../utils/pause';
import * as advisor from './advisor';
import * as customers from './customers';
import * as leads from './leads';
import * as proposals from './proposals';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/files', () => ({ maySave: async () => true, saveAndOpen: jest.fn() }));

const { control, signIn } = backend;
const app = () => store.getState().app;
const modal = () => store.getState().common.modal;
const asked = (api: string) => control.calls.filter((call) => call.api === api);

const { user, token } = signIn();
const executive_code = user.executive_code!;
const lead_executive = executive_code;

beforeEach(() => {
  control.reset();
  store.dispatch(hideModal('MESSAGE_BOX', {}));
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { user, token } } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token } });
});

type Slice = 'proposals' | 'leadsV2' | 'customers' | 'advisor';
type Case = [place: `${Slice}.${string}`, ask: () => Thunk<Promise<unknown>>, sent: object];
const NO_SEARCH = { customer_name: '', contact_no: '', custom_dates: '', page: '1' };
const fetches: Case[] = [
  [
    'proposals.twoWheelerleads',
    () => proposals.getTwoWheelerProposals({ lead_executive }),
    { ...NO_SEARCH, day: 'All', vehicle_class: '0', actions: '', coverage_type: '' },
  ],
  [
    'proposals.privateCarleads',
    () => proposals.getPrivateCarProposals({ lead_executive, customer_name: 'A&B', actions: 'paynow' }),
    { customer_name: 'A&B', vehicle_class: '1', action: 'paynow' },
  ],
  ['proposals.cvleads', () => proposals.getCVProposals({ lead_executive }), { ...NO_SEARCH, day: 'All' }],
  [
    'proposals.zvhealthproposalleads',
    () => proposals.getZVHealthProposalsLeads({ lead_executive, members: 'individual,family' }),
    { ...NO_SEARCH, members: 'individual,family' },
  ],
  ['proposals.zvhealthleads', () => proposals.getZVHealthProposals(), { name: '', name_cat: '', page: '1' }],
  [
    'proposals.zvlifeleads',
    () => proposals.getZVLifeProposals({ date: '01/04/2024,30/04/2024', plan_name: 'ZV Insta Tele' }),
    { list_data: 'PENDING', date_range: '01/04/2024,30/04/2024', plan_name: 'ZV Insta Tele' },
  ],
  ['proposals.shareMessage', () => proposals.shareLink({ order: 54_000 }), {}],

  [
    'leadsV2.leads',
    () => leads.getLeads({ searchQuery: 'A&B', source: 1 }),
    { search_query: 'A&B', source: '1' },
  ],
  ['leadsV2.insurers', () => leads.getAllInsurers(), { product_type: '' }],
  ['leadsV2.insurersLead', () => leads.getInsurers({ product_type: '3' }), { product_type: '3' }],
  ['leadsV2.plans', () => leads.getInsurersPlan({ insurer: 2, lob: 5 }), { insurer: '2', lob: '5' }],
  ['leadsV2.notes', () => leads.getNotes(40_999), { leadId: '40999' }],
  ['leadsV2.meetings', () => leads.getMeeting(40_999), { leadId: '40999' }],

  [
    'advisor.partner_history',
    () => advisor.fetchPatnerHistory(user.unique_code, '2024-04-01', 'not connected', 1),
    { date: '2024-04-01', status: 'not connected', current_page: '1' },
  ],
  ['advisor.option_list', () => advisor.optionList(), {}],

  [
    'customers.customerDetails',
    () => customers.getCustomerTransaction({ executive_code, search_term: 'A&B' }),
    { search_term: 'A&B', filter_search: 'default', business_potential: 'false', per_page: '10' },
  ],
  [
    'customers.businessDetails',
    () => customers.getCustomerTransaction({ executive_code, business_potential: true }),
    {
      business_potential: 'true',
      product_search: '',
      start_date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    },
  ],
  [
    'customers.crossSelldata',
    () => customers.getCrossSellData(executive_code, 2),
    { page_number: '2', per_page: '50' },
  ],
  ['customers.proposalCount', () => customers.getProposalCount(), {}],
  ['customers.renewalCount', () => customers.getRenewalCount(executive_code), {}],
  ['customers.crossSalesCount', () => customers.getCrossSalesCount({ executive_code }), { start_date: '' }],
  ['customers.transactionCount', () => customers.getTransactionCount({ partner_code: executive_code }), {}],
];

test.each(fetches)('%s holds the reply', async (place, ask, sent) => {
  const reply = await store.dispatch(ask());
  expect(reply).toBeTruthy();
  const [slice, field] = place.split('.') as [Slice, string];
  expect((app()[slice] as Record<string, unknown>)[field]).toBe(reply);
  expect(control.calls.at(-1)!.params).toMatchObject(sent);
});

const ids = (page: { results?: object[] } | null | undefined, key: string) =>
  page!.results!.map((row) => (row as Record<string, number>)[key]);

type Deletion = [
  name: string,
  key: string,
  list: () => Thunk<Promise<{ results?: object[] } | undefined>>,
  remove: (ids: number[]) => Thunk<Promise<{ page?: { results?: object[] } } | undefined>>,
  reload: string,
];
const deletions: Deletion[] = [
  [
    'two-wheelers',
    'proposal_id',
    () => proposals.getTwoWheelerProposals({ lead_executive }),
    (proposal_ids) => proposals.deleteTwoWheelerLeads(lead_executive, { product: 'motor', proposal_ids }),
    'proposal.getMotorProposals',
  ],
  [
    'private cars',
    'proposal_id',
    () => proposals.getPrivateCarProposals({ lead_executive }),
    (proposal_ids) => proposals.deletePrivateCarLeads(lead_executive, { product: 'motor', proposal_ids }),
    'proposal.getMotorProposals',
  ],
  [
    'commercial vehicles',
    'proposal_id',
    () => proposals.getCVProposals({ lead_executive }),
    (proposal_ids) => proposals.deleteCVLeads(lead_executive, { product: 'cv', proposal_ids }),
    'getCVProposals',
  ],
  [
    'health',
    'proposal_id',
    () => proposals.getZVHealthProposalsLeads({ lead_executive }),
    (proposal_ids) => proposals.deleteHealthLeads(lead_executive, { product: 'Health', proposal_ids }),
    'getHealthProposals',
  ],
  [
    'own health plans',
    'Id',
    () => proposals.getZVHealthProposals(),
    (ids) => proposals.deleteZVHealthLeads({ is_active: false, ids }),
    'getZVHealthProposals',
  ],
  [
    'own life plans',
    'id',
    () => proposals.getZVLifeProposals(),
    (ids) => proposals.deleteZVLifeLeads({ is_active: false, ids }),
    'getZVLifeProposals',
  ],
  ['leads', 'id', () => leads.getLeads(), (ids) => leads.deleteLeads(ids), 'getLeads'],
];

// Some services answer with null, others with nothing at all.
test.each(deletions)('deleted %s are gone, also when the list fails to come', async (...given) => {
  const [, key, list, remove, reload] = given;
  const [first, second, third] = ids(await store.dispatch(list()), key);
  const deleted = await store.dispatch(remove([first]));
  expect(ids(deleted?.page, key)[0]).toBe(second);

  control.fail(reload);
  expect(await store.dispatch(remove([second]))).toEqual({ page: undefined });
  await pause(5);
  expect(modal().props.show).toBeUndefined();
  expect(ids(await store.dispatch(list()), key)[0]).toBe(third);

  control.fail('*');
  const before = control.calls.length;
  expect(await store.dispatch(remove([third]))).toBeUndefined();
  expect(control.calls).toHaveLength(before + 1);
  await pause(5); // its message
});

const UNIQUE =
  "{'non_field_errors': [ErrorDetail(string='The fields line_of_business, mobile and partners must make a unique set.', code='invalid')]}";
const ALREADY = 'Lead is already created from this mobile number';
test.each([
  ['an empty message', { id: 7, msg: '' }, undefined],
  ['a lead and no message', { id: 7, lead_id: 7 }, undefined],
  ['neither', { id: 7 }, ALREADY],
  ['a reason without a lead', { msg: 'Bad pincode' }, ALREADY],
  ['a reason and a lead', { msg: 'Bad pincode', lead_id: 7 }, 'Bad pincode'],
  ['a known number and a lead', { msg: UNIQUE, lead_id: 7 }, ALREADY],
])('a save answered with %s', async (_, answer, refusal) => {
  control.fail('addLead', 200, answer);
  const reply = await store.dispatch(leads.addLead({ customer_name: 'Asha' }));
  await pause(5);
  if (refusal) {
    expect(reply).toBeUndefined();
    expect(modal()).toMatchObject({ type: 'MESSAGE_BOX', props: { message: refusal } });
    expect(asked('getLeads')).toHaveLength(0);
  } else {
    expect(reply).toEqual(answer);
    expect(app().leadsV2).toMatchObject({ leadRecommendations: answer, loading: false });
  }
});

test('a saved lead comes first in the list, which is told that the page follows a save', async () => {
  const toast = jest.spyOn(toasts, 'showToast').mockReturnValue();
  const marks: unknown[] = [];
  const stop = onAction('GET_LEADS', ({ isAfterSave }) => marks.push(isAfterSave));
  const lead = { customer_name: 'K. Ramesh', mobile: '9800000000', line_of_business: '3' };
  const saved = await store.dispatch(leads.addLead(lead));
  await pause(20);
  expect(app().leadsV2.leads?.results?.[0]).toMatchObject({
    customer_name: 'K. Ramesh',
    line_of_business: 3,
  });
  expect(toast).toHaveBeenCalledWith('error', 'No recommendation available');

  const change = {
    lead_id: saved!.lead_id!,
    mobile: lead.mobile,
    data_to_update: { customer_name: 'Ramesh' },
  };
  await store.dispatch(leads.updateLead(change));
  expect(await store.dispatch(leads.addLead(lead))).toBeUndefined();
  const { results } = (await store.dispatch(leads.getLeads()))!;
  expect(results![0].customer_name).toBe('Ramesh');
  expect(marks).toEqual([true, true, undefined]);
  stop();
});

test('the number of leads follows whole first pages only, down to none', async () => {
  await store.dispatch(leads.getLeads());
  const all = app().leadsV2.leadsCount;
  expect(all).toBeGreaterThan(20);
  await store.dispatch(leads.getLeads({ searchQuery: 'A&B' }));
  await store.dispatch(leads.getLeads({ page: 2 }));
  expect(app().leadsV2.leadsCount).toBe(all);
  control.fail('getLeads', 200, { count: 0, results: [] });
  await store.dispatch(leads.getLeadsCount());
  expect(app().leadsV2.leadsCount).toBe(0);
});

test('a report that is not there ends the progress dialog, and the partner is told', async () => {
  for (const prepare of [() => control.fail('downloadRecommendation'), () => {}]) {
    prepare();
    const done = store.dispatch(leads.downloadRecommendations('T-0'));
    expect(modal()).toMatchObject({ type: 'PROGRESS_BAR', props: { show: true } });
    await done;
    await pause(5);
    expect(modal()).toMatchObject({ type: 'MESSAGE_BOX', props: { show: true } });
  }
  expect(asked('recommendationNotification')).toHaveLength(0);
});

test('a report is shared in one letter to the customer, also after two taps, and the advisors hear of it', async () => {
  const share = jest.spyOn(sharing, 'share').mockResolvedValue();
  const firstTap = store.dispatch(leads.shareRecommendations('T-7', 'Asha'));
  await store.dispatch(leads.shareRecommendations('T-7', 'Asha', 'health', 7));
  await firstTap;
  expect(share).toHaveBeenCalledTimes(1);
  const { message } = share.mock.calls[0][0];
  expect(message).toMatch(/^Hi Asha,\n {4}\nHope/);
  expect(message).toMatch(
    /protection\.\n {8}\n\*Your personalised report:\*\n\nhttp\S+\.pdf\n\n\nWarm regards,\n {4}\nTeam Zovimo$/,
  );
  expect(asked('recommendationNotification')).toHaveLength(1);
});

test("a change of an advisor's case is done with the partner's Ok", async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const ok = () => alert.mock.calls.at(-1)![2]![0].onPress!();
  const first = (await store.dispatch(advisor.fetchPatnerHistory(user.unique_code, '', '', 1)))!.data![0];
  const done = store.dispatch(advisor.fetchUpdateRemark(first.case_id, 'Call later'));
  await pause(20);
  expect(app().advisor.isRequesting).toBe(true);
  ok();
  expect(await done).toBe(true);
  expect(app().advisor).toMatchObject({ isRequesting: false, type: 'UPDATE_REMARKS_SUCCESS' });

  await store.dispatch(advisor.fetchPatnerHistory(user.unique_code, '', '', 1));
  expect(app().advisor.partner_history).toMatchObject({
    data: [{ remark: 'Call later' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
  });

  control.fail('callBack', 200, {});
  void store.dispatch(advisor.connectCall(first.case_id));
  await pause(20);
  expect(alert.mock.calls.at(-1)).toMatchObject([
    '',
    'Submitted successfully',
    [{ text: 'Ok' }],
    { cancelable: false },
  ]);
  ok();
  control.fail('updateNotes');
  expect(await store.dispatch(advisor.updateNotes(first.case_id, '', 'Long note'))).toBe(false);
});
