import { request } from '../../../api/request';
import { loyaltyApiRouter, ruvokApiRouter } from '../../../api/router';
import type {
  LoyaltyBanners,
  LoyaltyHistoryItem,
  LoyaltyTask,
  LoyaltyTransactionPage,
} from '../slices/loyalty';

const start = 'LOYALTY_PROCESS';

/** The way into the loyalty store, with the partner signed in. */
export const getLoyaltyUrl = () =>
  request({
    start,
    // The service answers with the bare address.
    call: async () => ({ url: await loyaltyApiRouter<string>('redirectUrl') }),
    refusal: ({ url }) => typeof url !== 'string' || !url,
    success: ({ url }) => ({ type: 'LOYALTY_URL', payload: url }),
  });

/** `type` is "rule" for the tasks and "event" for the events. */
export const getLoyaltyTask = ({ type = '', status = '' }: { type?: string; status?: string }) =>
  request({
    start,
    call: () => loyaltyApiRouter<LoyaltyTask[]>('getPendingTasks', {}, { type, status }),
    success: 'LOYALTY_TASK',
    newestOf: 'loyalty tasks',
    nullMeans: [],
  });

type TransactionsWanted = { page?: number; status?: string; isBackground?: boolean };

export const getLoyaltyTransactions = ({ page = 1, status = 'all', isBackground }: TransactionsWanted) =>
  request({
    start,
    call: () => loyaltyApiRouter<LoyaltyTransactionPage>('getTransactions', {}, { page_no: page, status }),
    success: 'LOYALTY_TRANSACTION',
    isBackground,
  });

export const getLoyaltyHistory = () =>
  request({
    start,
    call: () => loyaltyApiRouter<LoyaltyHistoryItem[]>('getRecentHistory'),
    success: 'LOYALTY_HISTORY',
    nullMeans: [],
  });

/** The pictures of popular vouchers. */
export const getCarousalLoyalty = () =>
  request({
    call: () => ruvokApiRouter<LoyaltyBanners>('bannerLoyalty'),
    success: 'GET_CAROUSAL_LOYALTY_SUCCESS',
    isBackground: true,
  });
