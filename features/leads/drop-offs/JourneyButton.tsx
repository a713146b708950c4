import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { type JourneyLink, openJourney } from './journeys';

/** Leads back into the journey of a case; its label tells how far the customer came. */
export const JourneyButton = ({ label, link }: { label: string; link: JourneyLink }) => (
  <ZVTouchButton value={label} buttonSize="inline" marginHorizontal={0} onPress={() => openJourney(link)} />
);
