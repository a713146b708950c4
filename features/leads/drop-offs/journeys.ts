import { alert } from '../../../platform/alert';
import { share } from '../../../platform/share';
import { navigate } from '../../../utils/navigation';

export type JourneyLink = string | null | undefined;

const tellExpired = () =>
  alert('', 'This Journey has expired, Please proceed with a new journey for this case.');

/** Takes the partner back to where the customer stopped. */
export const openJourney = (url: JourneyLink) =>
  url ? navigate('WebView', { title: '', url }) : tellExpired();

export const shareJourney = (url: JourneyLink) => (url ? void share({ url }) : tellExpired());
