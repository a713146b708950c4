import settings from 'app-settings';

import { apiTable, type ApiEndpoint, type HostKey } from './apiTable';
import { staticUrl } from './staticUrl';

export type HostConfig = {
  url: string;
  appId: string;
  apiSecretKey: string;
  api: Record<string, ApiEndpoint>;
};

const host = Object.fromEntries(
  Object.entries(apiTable).map(([key, { basePath, api }]) => {
    const { server, appId, apiSecretKey } = settings.hosts[key as HostKey];
    return [key, { url: server + basePath, appId, apiSecretKey, api }];
  }),
) as unknown as Record<HostKey, HostConfig>;

const { sites } = settings;

/** What the app knows of its backend and of the web: the tables in the code, joined with this build's settings. */
export const appConfig = {
  host,
  staticUrl,
  debug: settings.debug,
  company: settings.company,
  tollFree: settings.tollFree,
  supportEmail: settings.supportEmail,
  healthExpertTollFree: settings.healthExpertTollFree,
  /** Identifies the app to the sign-in service. */
  signature: settings.signature,
  url: sites.publicSite,
  av_booking_url: `${sites.meetings}/book/book-call?source=app`,
  av_creating_meting_url: `${sites.meetings}/meeting/meeting-list?source=app`,
  create_instance_meeting: `${sites.meetings}/meeting/join-meeting/`,
  portal: `${sites.portal}/#/services/opened/app/{token}`,
  earningsDisclaimer: `${sites.files}/potential-earnings-disclaimer.pdf`,
  storeUrl: settings.storeUrl,
  documentViewer: settings.documentViewer,
  /** Where the brochures and the how-to videos come from. */
  training: settings.training,
  /** Introduces the app, in each language. */
  introVideo: settings.introVideo,
  /** The numbers under which each insurer helps with claims, as far as this build's settings name them. */
  claimHelplines: (settings.claimHelplines ?? {}) as Partial<typeof settings.claimHelplines>,
  /** The codes on New India's policies hold an address of this web domain. */
  newIndiaDomain: settings.newIndiaDomain,
  /** Explains the loyalty programme. */
  rewardsVideo: settings.rewardsVideo,
};
