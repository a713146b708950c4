import { reply, type Replies, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { LOGOUT } from '../../../store/session';
import { changeFilterTabs } from '../slices/sales';
import { fetchUserConsentStatus, partnerRerewal, updateUserConsent } from './feature';
import { sendOtpForInstaPay, updateInstaPay, verifyOtpForInstapay } from './instapay';
import { getBusinessFigures } from './period';
import { getAddsCarousal, getSales, getZVSales } from './sales';
import { getActiveSurvey, submitCampaign, submitSurvey } from './survey';

jest.mock('../../../platform/http');

const app = () => store.getState().app;

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: LOGOUT });
});
afterEach(() => jest.useRealTimers());

test('of two periods the one picked last stays, whichever answer comes first', async () => {
  const waits: Record<string, number> = { '01/05/2025': 300, '01/06/2025': 100 };
  const answer = async ({ url }: { url: string }) => {
    const start = /start_date=([^&]*)/.exec(url)![1];
    await new Promise((resolve) => setTimeout(resolve, waits[start]));
    return { motor: { number_of_policies: waits[start] } };
  };
  serve({ 'partner-policy-stats': answer, get_policyCount: { POC: 3 } });
  const earlier = store.dispatch(getSales('01/05/2025', '31/05/2025'));
  void store.dispatch(getZVSales('01/05/2025', '31/05/2025'));
  const later = store.dispatch(getSales('01/06/2025', '30/06/2025'));
  await jest.advanceTimersByTimeAsync(500);
  expect(await later).toEqual({ motor: { number_of_policies: 100 } });
  expect(await earlier).toBeUndefined();
  expect(app().sales.sales_details).toEqual({ motor: { number_of_policies: 100 } });
  expect(app().sales.zvsales_details).toEqual({ POC: 3 });
});

test('the figures are there when all five calls have brought theirs', async () => {
  const replies: Replies = {
    'partner-policy-stats': {},
    get_policyCount: {},
    CardCount: {},
    get_agent_lead_summary: reply({}, 500),
    'total-loan-disbursed': {},
  };
  serve(replies);
  const load = async () => {
    store.dispatch(getBusinessFigures());
    const before = app().sales.figures;
    await jest.advanceTimersByTimeAsync(0);
    return [before, app().sales.figures];
  };
  expect(await load()).toEqual(['coming', 'failed']);
  replies.get_agent_lead_summary = {};
  expect(await load()).toEqual(['coming', 'there']);
});

test.each<[Parameters<typeof changeFilterTabs>, object]>([
  [[], { id: 5, startDate: null, endDate: null }],
  [[3, '01/05/2025', '31/05/2025'], { id: 3, startDate: null, endDate: null }],
  [[4, '01/05/2025', '31/05/2025'], { id: 4, startDate: '01/05/2025', endDate: '31/05/2025' }],
])('only a custom period keeps dates: %j', (pick, period) => {
  store.dispatch(changeFilterTabs(...pick));
  expect(app().sales.selectedFilterTab).toEqual(period);
});

test('consent answers fill both fields, and renewals their own', async () => {
  const accepted = { consent_details: [{ consent_doc: 2, is_accepted: true }] };
  serve({
    fetch_user_consent_status: {},
    update_user_consent: accepted,
    pending_renewals: { response: { data_1_days: 5 } },
  });
  await store.dispatch(fetchUserConsentStatus({ consent_doc: [2, 1] }));
  expect(app().feature.fetch_user_consent).toEqual({ data: {} });
  await store.dispatch(updateUserConsent({ platform: '2', consent_details: [] }));
  expect(app().feature.fetch_user_consent).toEqual({ data: accepted });
  expect(app().feature.update_user_consent).toEqual({ data: accepted });
  await store.dispatch(partnerRerewal('PC1'));
  expect(app().feature.partnerRenewal.result?.response?.data_1_days).toBe(5);
  serve({}); // neither the change nor the next look at the status comes through
  await store.dispatch(updateUserConsent({ platform: '2', consent_details: [] }));
  expect(app().feature.fetch_user_consent).toEqual({ data: accepted });
});

test('the advertisements of an earlier visit go with the request for new ones', async () => {
  serve({ partner_contest_details: [{ contest: 'Win' }] });
  await store.dispatch(getAddsCarousal());
  expect(app().sales.addsCarousalData).toEqual([{ contest: 'Win' }]);
  void store.dispatch(getAddsCarousal());
  expect(app().sales.addsCarousalData).toBeNull();
});

test('a survey comes, is answered, and an unanswered one lowers the flag', async () => {
  const survey = { survey_id: 4, questions: [] };
  const calls = serve({
    get_active_survey: survey,
    create_survey_response: '',
    popup_response: reply({}, 500),
  });
  await store.dispatch(getActiveSurvey({ executive_code: 'PC1' }));
  expect(store.getState().survey.activeSurveys).toEqual(survey);
  const sent = store.dispatch(submitSurvey({ executive_code: 'PC1', param: { survey_id: 4 } }));
  expect(store.getState().survey.loading).toBe(true);
  await sent;
  expect(store.getState().survey).toMatchObject({ type: 'SUBMIT_SURVEY_SUCCESS', loading: false });
  await store.dispatch(submitCampaign({ executive_code: 'PC1', viewStatus: false, image_id: 9 }));
  expect(calls[2].url).toContain('code=PC1&view=false&image_id=9');
  expect(store.getState().survey.loading).toBe(false);
});

describe('instant payout', () => {
  test.each([
    [true, 2],
    [false, 3],
  ])('a right code switches it to %s and tells the partner', async (enable, consent_type) => {
    const calls = serve({
      login_partner_v2: { status: 'SUCCESS', token: 'other' },
      update_instant_payout: { instant_payout_status: enable },
      fetch_profile: reply({}, 500),
    });
    const done = store.dispatch(verifyOtpForInstapay('9876543210', '123456', enable));
    await jest.advanceTimersByTimeAsync(1000);
    expect(await done).toEqual({ instant_payout_status: enable });
    expect(calls[1].json).toEqual({ instant_payout: enable, consent_type });
    expect(app().ams.userProfile.data?.instant_payout_status).toBe(enable);
    expect(store.getState().common.modal).toMatchObject({
      type: 'INSTAPAY_BOX',
      props: { isActive: enable },
    });
    expect(app().setToken.token).toBeNull();
  });

  test.each<[string, () => ReturnType<typeof updateInstaPay>, Replies, string]>([
    [
      'a code that is not sent',
      () => sendOtpForInstaPay('9'),
      { auth_request_v2: {} },
      'INSTAPAY_GET_OTP_FAILED',
    ],
    [
      'a wrong code',
      () => verifyOtpForInstapay('9', '1'),
      { login_partner_v2: { Error_Code: 1, message: 'No' } },
      'INSTAPAY_OTP_VERIFY_FAILED',
    ],
    [
      'an odd answer to the code',
      () => verifyOtpForInstapay('9', '1'),
      { login_partner_v2: {} },
      'INSTAPAY_OTP_VERIFY_FAILED',
    ],
    [
      'an empty answer to the switch',
      () => updateInstaPay(true),
      { update_instant_payout: {} },
      'INSTAPAY_FAILED',
    ],
    [
      'a refused switch',
      () => updateInstaPay(true),
      { update_instant_payout: { Error_Code: 1 } },
      'INSTAPAY_FAILED',
    ],
  ])('%s frees the pop-up and is told', async (_, start, replies, type) => {
    serve(replies);
    const done = store.dispatch(start());
    await jest.advanceTimersByTimeAsync(1000);
    expect(await done).toBeUndefined();
    expect(app().instapay).toEqual({ type, isRequesting: false });
    expect(store.getState().common.modal.type).toBe('MESSAGE_BOX');
  });
});
