/*
 * Feeds the home tab with notifications, sales figures, pop-ups and banners. Sales are worked out
 * from the requested period: daysIn counts its days, and each handler multiplies them by a daily
 * rate. Notifications and pop-ups are kept between calls, so that reading or answering one changes
 * what the next call returns. Most of the rest is fixed data.
 */
import settings from 'app-settings';

import { fail, type Call, type Handlers } from '../call';
import { readDay } from '../data/dates';
import { FILES } from '../data/files';
import { makeNotifications } from '../data/notifications';

const { sites } = settings;

/**
 * The count, the list and both ways of marking as read share these rows, so the number of unread
 * ones follows each change.
 */
const notifications = ({ keep }: Call) => keep('notifications', makeNotifications);

/** Sales grow with the length of the period, so that a change of it shows. */
function daysIn(from: string, to: string, isMonthFirst = false) {
  // Both ends count: the 1st to the 7th is a difference of 6 days and gives 7. If either date
  // can't be read, the period is taken as 30 days. An end before the start gives 1, so sales don't
  // drop to zero or below.
  const [start, end] = [readDay(from, isMonthFirst), readDay(to, isMonthFirst)];
  if (!start || !end) return 30;
  return Math.max(1, Math.round((Date.parse(end) - Date.parse(start)) / 86_400_000) + 1);
}
/**
 * The last two arguments are amounts for one day. Seven days of motor at 6 policies and 1,84,350
 * come to 42 policies and 12,90,450.
 */
const business = (days: number, policies: number, premium: number) => ({
  number_of_policies: days * policies,
  total_premium: days * premium,
});

/**
 * Question ids run from 311 to 315 by position, so a question added in the middle changes the ids
 * after it. Only the rating question has a range; the free one has an empty list of choices.
 */
const SURVEY = {
  survey_id: 31,
  survey_title: 'Help us serve you better',
  is_mandatory: false,
  questions: [
    ['Which line do you sell most?', 1, { choices: ['Motor', 'Health', 'Life', 'Loans and cards'] }],
    ['How did you hear of us?', 2, { choices: ['A friend', 'An event', 'The internet'] }],
    ['How likely are you to recommend us?', 3, { choices: [], range: ['0', '10'] }],
    ['What should we improve?', 4, { choices: ['Speed', 'Payouts', 'Support', 'Training'] }],
    ['Anything else?', 5, { choices: [] }],
  ].map(([question_name, question_type, question_choice], i) => ({
    id: 311 + i,
    question_name,
    question_type,
    question_choice,
  })),
};
const CAMPAIGN = { Image: FILES.offer, Image_id: 12, View: `${sites.publicSite}/offers/` };

/** What pops up over the home tab, until the partner has answered it. */
const popUps = ({ keep, partner }: Call) =>
  keep('pop-ups', () => ({ survey: partner.hasPopUps, campaign: partner.hasPopUps }));

export const homeHandlers: Handlers = {
  zovimoV1: {
    get_notification: notifications,
    notification_count: (call) => ({
      unread_count: notifications(call).filter(({ unread }) => unread).length,
    }),
    // The id comes as text in the parameters, so the row's id is turned into text before
    // comparing.
    read(call) {
      const row = notifications(call).find(({ id }) => String(id) === call.params.notificationid);
      if (!row) return fail(404, { detail: ['Not found.'] });
      row.unread = false;
      return { status: 'SUCCESS' };
    },
    mark_notification_as_read(call) {
      for (const row of notifications(call)) row.unread = false;
      return { status: 'SUCCESS' };
    },
    addsClouser: () => [
      { contest: 'The monsoon contest: sell 10 policies, win a scooter', contest_link_app: 'contest' },
      { contest: 'Issue a commercial vehicle policy offline', contest_link_app: 'offlinePolicy' },
      { contest: 'Offer health cover to your motor customers', contest_link_app: 'crossSell' },
    ],
    feedback: () => ({ status: 'SUCCESS' }),
  },
  zovimo: {
    offers: () => [],
    partnerRepotee: () => [],
    // The sums must agree: motor, health and life add up to 12_48_36_900, which is also the figure
    // for 30 days.
    renewalDetail: () => ({
      response: {
        data_1_days: 12_500,
        data_3_days: 48_200,
        data_7_days: 1_36_750,
        data_30_days: 12_48_36_900,
      },
      all_prodcuts_renewals_sum: 12_48_36_900,
      motor: { renewals_sum: 8_40_12_400 },
      health: { renewals_sum: 3_58_24_500 },
      life: { renewals_sum: 50_00_000 },
    }),
  },
  sales: {
    // The rates for each line are per day, so a month shows more than a week.
    getSales({ params }) {
      const days = daysIn(params.startDate, params.endDate);
      return {
        motor: business(days, 6, 1_84_350),
        health: business(days, 2, 62_900),
        life: business(days, 1, 3_25_000),
      };
    },
  },
  zvsales: {
    getZVSales: ({ params }) => {
      const days = daysIn(params.startDate, params.endDate);
      return { POC: days * 2, Premium: days * 4_999 };
    },
  },
  trivona: {
    // One card for each day of the period.
    getCardCount: ({ params }) => ({ NOP: daysIn(params.start_date, params.end_date) }),
  },
  trivonaUat: {
    // The counts by category are for the order list; the home tab reads the sums.
    getLifeCardsDetails: () => ({
      NOP: 12,
      Premium: 1_48_000,
      result: [
        { category_name: 'Term', nop: 8, premium: 96_000 },
        { category_name: 'Term with return of premium', nop: 4, premium: 52_000 },
      ],
    }),
  },
  zvloan: {
    // Dates come with the month first here, unlike in the other sales calls, hence the true.
    // Thirty days give 3 loans and 25,50,000; rounding up leaves at least one loan for a single
    // day.
    get_agent_lead_summary({ params }) {
      const days = daysIn(params.start_date, params.end_date, true);
      return { loan_disbursed: Math.ceil(days / 10), total_amount: days * 85_000 };
    },
  },
  zvautoloan: {
    // Here loan_disbursed is 12,000 for each day, so 30 days give 3,60,000, whereas the summary
    // above puts a small count under the same name.
    getAutoLoanSales: ({ params }) => ({
      loan_disbursed: daysIn(params.startDate, params.endDate) * 12_000,
    }),
  },
  ruvok: {
    // Each slide fills either the product tag or the address and leaves the other empty.
    homeCarousal: () => [
      { path_mobile: FILES.banner, app_product_tag: 'health', app_redirect_url: '' },
      { path_mobile: FILES.offer, app_product_tag: 'renewals', app_redirect_url: '' },
      { path_mobile: FILES.contest, app_product_tag: '', app_redirect_url: `${sites.publicSite}/contest/` },
    ],
    // Once the survey is sent, this returns an empty object, which stands for nothing to show.
    getSurvey: (call) => (popUps(call).survey ? SURVEY : {}),
    submitSurvey(call) {
      popUps(call).survey = false;
      return {};
    },
    Campaign: (call) => (popUps(call).campaign ? CAMPAIGN : {}),
    // Viewing the campaign is enough to end it; no answer is needed.
    CampaignView(call) {
      popUps(call).campaign = false;
      return {};
    },
  },
  auth: {
    zvAcademy: () => ({ status: 1, data: { response_url: `${sites.publicSite}/academy/` } }),
    location: () => ({ status: 'SUCCESS' }),
  },
  imeetings: {
    create_meetings: () => ({ id: 4711 }),
  },
};
