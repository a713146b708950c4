import type { Handlers } from '../call';
import { advisorHandlers } from './advisor';
import { authHandlers } from './auth';
import { customerHandlers } from './customers';
import { dropOffHandlers } from './dropOffs';
import { gamesHandlers } from './games';
import { helpdeskHandlers } from './helpdesk';
import { documentHandlers } from './documents';
import { homeHandlers } from './home';
import { leadBookHandlers } from './leadBook';
import { lifeHandlers } from './life';
import { listHandlers } from './lists';
import { marketingHandlers } from './marketing';
import { olderRenewalHandlers } from './olderRenewals';
import { onboardingHandlers } from './onboarding';
import { profileHandlers } from './profile';
import { renewalHandlers } from './renewals';
import { requestHandlers } from './requests';
import { rewardsHandlers } from './rewards';
import { secondLineHandlers } from './secondLine';
import { transactionHandlers } from './transactions';

/** One table a room of the app; two rooms may answer for the same host. */
const rooms: Handlers[] = [
  authHandlers,
  onboardingHandlers,
  documentHandlers,
  profileHandlers,
  homeHandlers,
  listHandlers,
  transactionHandlers,
  lifeHandlers,
  rewardsHandlers,
  gamesHandlers,
  marketingHandlers,
  secondLineHandlers,
  helpdeskHandlers,
  requestHandlers,
  dropOffHandlers,
  leadBookHandlers,
  customerHandlers,
  advisorHandlers,
  renewalHandlers,
  olderRenewalHandlers,
];

const merged: Record<string, object> = {};
for (const room of rooms)
  for (const [host, table] of Object.entries(room)) merged[host] = { ...merged[host], ...table };

export const handlers = merged as Handlers;
