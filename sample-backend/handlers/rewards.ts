/*
 * Answers the calls of the rewards screens, mostly from constant tables, so most replies are alike
 * for every partner. What depends on the call is the loyalty registration, the coins and diamonds
 * of the wallet, the partner's own row on the leader board and the transactions. The registration
 * is the only value written here: one handler sets it on a kept object and another returns that
 * object.
 */
import settings from 'app-settings';
import dayjs from 'dayjs';

import type { Call, Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { FILES } from '../data/files';
import { transactionsOf, walletOf } from '../data/wallet';

/**
 * updateUser changes the object returned here in place, so fetchUser shows the registration only
 * as long as keep hands back the same object for 'loyalty'. The callback supplies the starting
 * value.
 */
const membership = ({ keep }: Call) => keep('loyalty', () => ({ loyality_registration: false }));

type Task = [name: string, coins: number, isDone?: boolean];
/**
 * The keys are matched against the type parameter of getPendingTasks. A task without the third
 * element counts as not done.
 */
const TASKS: Record<string, Task[]> = {
  rule: [
    ['Issue your first health policy', 500],
    ['Renew three policies before their due date, in one month', 250],
    ['Complete your profile', 100, true],
    ['Add a photo', 50, true],
    ['Refer a friend', 1_000],
  ],
  event: [
    ['Webinar: motor claims', 150],
    ['Partner meet in Pune', 300, true],
  ],
};

/**
 * Two leaders share rank 1 and rank 3 is left out on purpose: getLoyaltyDashboard puts the partner
 * there, between the second and the last entry.
 */
const LEADERS: [rank: number, name: string, coins: number][] = [
  [1, 'Kavita Joshi', 5_000],
  [1, 'Mohammed Irfan Khan', 5_000],
  [4, 'Balasubramanian Venkataraghavan', 2_150],
];

/**
 * is_string_value has to agree with the type of display_value, text in the first contest and a
 * number in the others. Progress of 2,000 in the first contest lies past the threshold of 1,500
 * but short of 3,500. The end date of the past contest is worked out once, when the module loads.
 */
const CONTESTS = {
  running: [
    {
      id: 1,
      contest_name: 'Monsoon contest',
      banner_img: FILES.contest,
      display_value: 'Win a scooter',
      is_string_value: true,
      description:
        'Sell ten policies before the rains end. Every policy counts, whether two wheeler, car or health, as long as it is paid and issued within the period of the contest.',
      progress_value: 2_000,
      max_threshold: 5_000,
      thresholds: [1_500, 3_500, 5_000],
      time_left: 18,
      table_data: [
        ['Premium', 'Reward'],
        ['₹1,500', 'Voucher'],
        ['₹3,500', 'Phone'],
        ['₹5,000', 'Scooter'],
      ],
      tnc: ['Cancelled policies do not count.', 'The rewards are paid out within 45 days.'],
    },
    {
      id: 2,
      contest_name: 'Health week for everybody who has never sold a health policy before',
      banner_img: '',
      display_value: 12_500,
      is_string_value: false,
      description: 'One health policy is enough.',
      progress_value: 0,
      time_left: 1,
    },
  ],
  past: [
    {
      id: 3,
      contest_name: 'New year contest',
      banner_img: FILES.offer,
      display_value: 7_500,
      is_string_value: false,
      description: 'Thank you for taking part.',
      contest_end_date: daysAgo(60),
      tnc: ['The rewards have been paid out.'],
    },
  ],
};

export const rewardsHandlers: Handlers = {
  loyalty: {
    fetchUser: membership,
    updateUser(call) {
      membership(call).loyality_registration = true;
      return {};
    },
    /** The store is an outside shop: it stands beside the payment gateway, away from the app's own pages. */
    redirectUrl: () => new URL('/store/', settings.sites.paymentGateway).href,
    getLoyaltyDashboard(call) {
      const { coins, diamonds } = walletOf(call);
      const { partner } = call;
      // The row is held in a variable because is_self compares entries by identity; a second array
      // with the same values would not be recognised.
      const self = [3, partner.account.full_name, 3_600] as const;
      return {
        redeemable_coins: coins,
        redeemable_diamonds: diamonds,
        tasks_overview: { completed: 7, pending: 3, completion_percent: 70 },
        leader_board: [...LEADERS.slice(0, 2), self, ...LEADERS.slice(2)].map((entry) => ({
          rank: entry[0],
          user_name: entry[1],
          monthly_earned_coins: entry[2],
          user_profile_image: FILES.portrait,
          is_self: entry === self,
        })),
      };
    },
    // Without a status, or with 'all', every task of the type passes. Otherwise 'completed' keeps
    // the done ones and any other status the rest: for type 'event', 'completed' leaves the
    // partner meet and 'pending' the webinar. An unknown type gives an empty list.
    getPendingTasks: ({ params: { type, status } }) =>
      (TASKS[type] ?? [])
        .filter(([, , isDone = false]) => !status || status === 'all' || isDone === (status === 'completed'))
        .map(([name, coins]) => ({ name, coins })),
    getTransactions(call) {
      const { status } = call.params;
      const found = transactionsOf(call).filter(
        ({ transaction_type }) => !status || status === 'all' || status === transaction_type,
      );
      const { results, current, next } = call.page(found);
      // When there is no next page, the falsy value of next is passed on as it is instead of a
      // page number.
      return { data: results, current_page: current, next_page: next && current + 1 };
    },
    // The times are counted back from the moment of the call: 4, 99 and 194 minutes ago. Only the
    // first entry has a picture, so the list also shows entries without one.
    getRecentHistory: () =>
      ['Kavita Joshi won 100 coins in the daily quiz', 'Sanjay Das spun the wheel', 'Zoya Khan joined'].map(
        (remarks, i) => ({
          remarks,
          transaction_date: dayjs()
            .subtract(i * 95 + 4, 'minute')
            .toISOString(),
          profile_image: i ? '' : FILES.portrait,
        }),
      ),
  },
  ruvok: {
    // Six deals share three pictures, each used twice in the same order.
    bannerLoyalty: () => ({
      BEST_DEALS: Array.from({ length: 6 }, (_, i) => ({
        app_image: [FILES.offer, FILES.banner, FILES.contest][i % 3],
      })),
    }),
  },
  transactions: {
    getClubPoints: () => ({ club_points: 4_200 }),
  },
  tallyonV2: {
    // The parameter is compared as text, so only the string '2' selects the past contests; a
    // missing month_type gives the running ones.
    getContestPayouts: ({ params }) => ({
      contest_payouts: params.month_type === '2' ? CONTESTS.past : CONTESTS.running,
    }),
  },
};
