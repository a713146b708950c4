import { alert } from '../../../platform/alert';
import { log } from '../../../platform/log';
import { share } from '../../../platform/share';
import { navigate } from '../../../utils/navigation';

export type JourneyLink = string | null | undefined;

const tellExpired = () =>
  alert('', 'This Journey has expired, Please proceed with a new journey for this case.');

/** Takes the partner back to where the customer stopped. */
export const openJourney = (url: JourneyLink) =>
  url ? navigate('WebView', { title: '', url }) : tellExpired();

export async function shareJourney(url: JourneyLink) {
  if (!url) return tellExpired();
  await share({ url }).catch((error) => log.warn('A journey was not shared', error));
}
