import { Events } from '../../../config/events';
import { staticUrl } from '../../../config/staticUrl';
import {
  getWebParamForOrvel,
  getWebParamForPayoutGrid,
  getWebParamForRoruvid,
} from '../../../services/webJourneys';
import type { ProductTagRoutes } from '../followProductTag';

const motor = (event: string) =>
  ({
    type: 'web',
    event,
    params: () => getWebParamForOrvel('Motor Insurance', staticUrl.ORVEL_MOTOR_INSURANCE),
  }) as const;

/** Where the product tags of the notifications lead. */
export const NotificationsList: ProductTagRoutes = {
  two_wheeler: motor(Events.NOTIFICATION_PRESS_2W),
  four_wheeler: motor(Events.NOTIFICATION_PRESS_4W),
  cv: motor(Events.NOTIFICATION_PRESS_CV),
  health: {
    type: 'web',
    event: Events.NOTIFICATION_PRESS_HEALTH,
    params: () => getWebParamForRoruvid('Health Insurance', staticUrl.ORVEL_HEALTH_INSURANCE),
  },
  life: { type: 'screen', screen: 'LifeHomeScreen' },
  zv_health: { type: 'trivonaWebView', title: 'ZV Health', event: Events.NOTIFICATION_PRESS_HEALTH_ZV },
  zv_life: { type: 'trivonaWebView', title: 'ZV Life Term', event: Events.NOTIFICATION_PRESS_LIFE_TERM },
  zv_cards: { type: 'trivonaWebView', title: 'ZV Cards', event: Events.NOTIFICATION_PRESS_ZV_CARDS },
  // The host of these pages knows this one by its title with the blank.
  zv_loans: { type: 'trivonaWebView', title: ' ZV Loans', event: Events.HOME_TRIVONA_ZV_CARDS },
  renewals: { type: 'screen', screen: 'Renewal', event: Events.NOTIFICATION_RENEWAL_ALL },
  trainings: { type: 'screen', screen: 'TrainingContainerScreen', event: Events.NOTIFICATION_TRANING },
  kyc: { type: 'screen', screen: 'KycUploadDocStack', event: Events.NOTIFICATION_KYC_ULPOAD },
  transaction: { type: 'screen', screen: 'MotorV2Screen', event: Events.NOTIFICATION_CUSTOMERS },
  proposal: { type: 'screen', screen: 'Proposal', event: Events.NOTIFICATION_PROPOSAL },
  customer: { type: 'screen', screen: 'Customers', event: Events.NOTIFICATION_ACCOUNT },
  helpdesk: { type: 'screen', screen: 'HelpDeskScreen', event: Events.NOTIFICATION_HELPDESK },
  loyalty: { type: 'screen', screen: 'LoyaltyScreen', event: Events.NOTIFICATION_LOYALITY },
  scratch_card: { type: 'screen', screen: 'ScratchCard', event: Events.NOTIFICATION_SCRATCH_CARD },
  leads: { type: 'screen', screen: 'Leads', event: Events.NOTIFICATION_LEADS_SCREEN },
  tallyon: {
    type: 'web',
    event: Events.NOTIFICATION_PAYOUT_GRID,
    params: () => ({ title: 'Payout Grid', url: staticUrl.ZV_GRID, ...getWebParamForPayoutGrid() }),
  },
};
