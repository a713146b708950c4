import { screensOf } from '../utils/screen';

export const account = screensOf(() => import('./accountScreens'));
export const helpdesk = screensOf(() => import('../features/helpdesk/screens'));
export const leads = screensOf(() => import('../features/leads/screens'));
export const life = screensOf(() => import('../features/life/screens'));
export const marketing = screensOf(() => import('../features/rewards/marketingScreens'));
export const notifications = screensOf(() => import('../features/home/notifications/NotificationScreen'));
export const renewals = screensOf(() => import('../features/renewals/screens'));
export const requests = screensOf(() => import('../features/requests/screens'));
export const rewards = screensOf(() => import('../features/rewards/rewardScreens'));
export const transactions = screensOf(() => import('../features/transactions/screens'));
export const web = screensOf(() => import('../components/web/screens'));
