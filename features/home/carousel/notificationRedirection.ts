import { Events } from '../../../config/events';
import { staticUrl } from '../../../config/staticUrl';
import { getWebParamForOrvel, getWebParamForRoruvid } from '../../../services/webJourneys';
import type { ProductTagRoute, ProductTagRoutes } from '../followProductTag';

const motor: ProductTagRoute = {
  type: 'web',
  params: () => getWebParamForOrvel('Motor Insurance', staticUrl.ORVEL_MOTOR_INSURANCE),
};

/** Where the product tags of the home carousel's banners lead. */
export const notificationRedirection: ProductTagRoutes = {
  two_wheeler: motor,
  four_wheeler: motor,
  cv: motor,
  health: {
    type: 'web',
    params: () => getWebParamForRoruvid('Health Insurance', staticUrl.HEALTH_NEW_VIZIDUDA),
  },
  life: { type: 'screen', screen: 'LifeHomeScreen' },
  zv_health: { type: 'trivonaWebView', title: 'ZV Health', event: Events.HOME_TRIVONA_ZV_HEALTH },
  zv_life: { type: 'trivonaWebView', title: 'ZV Life Term', event: Events.HOME_TRIVONA_ZV_LIFE_TERM },
  zv_cards: { type: 'trivonaWebView', title: 'ZV Cards', event: Events.HOME_TRIVONA_ZV_CARDS },
  // The host of these pages knows this one by its title with the blank.
  zv_loans: { type: 'trivonaWebView', title: ' ZV Loans', event: Events.HOME_TRIVONA_ZV_CARDS },
  renewals: { type: 'screen', screen: 'Renewal' },
  trainings: { type: 'screen', screen: 'TrainingContainerScreen' },
  kyc: { type: 'screen', screen: 'KycUploadDocStack' },
  transaction: { type: 'screen', screen: 'Customers' },
  proposal: { type: 'screen', screen: 'Proposal' },
  customer: { type: 'screen', screen: 'Customers' },
  helpdesk: { type: 'screen', screen: 'HelpDeskScreen' },
};
