import { Events } from '../../config/events';
import { reportEvent } from '../../services/reportEvent';
import { navigate } from '../../utils/navigation';
import type { ContestPayoutItem } from '../rewards/slices/contest';
import { DealPicture } from './carousel/DealPicture';
import type { Deal } from './carousel/DealsBanner';

/** The home tab's own banners, then one for each running contest. */
export const makeDeals = (onLoyaltyPress: () => void, contests: ContestPayoutItem[]): Deal[] => [
  {
    id: 0,
    name: 'Leads',
    path_mobile: {
      drawing: (
        <DealPicture
          title="Your leads"
          text="Follow them up and close the sale"
          icon="person-search"
          from="#0B4FA0"
          to="#35A7D9"
        />
      ),
    },
    onPress: () => {
      reportEvent(Events.LEADS_HOME_BANNER);
      navigate('Leads');
    },
  },
  {
    id: 1,
    name: 'Loyality',
    path_mobile: {
      drawing: (
        <DealPicture
          title="Club rewards"
          text="Earn coins and diamonds with every sale"
          icon="diamond"
          from="#6A3FB5"
          to="#B38AF0"
        />
      ),
    },
    onPress: () => {
      reportEvent(Events.LOYALTY_COIN_AND_DIAMOND_BALANCE_HOME);
      onLoyaltyPress();
    },
  },
  {
    id: 2,
    name: 'ScratchCard',
    path_mobile: {
      drawing: (
        <DealPicture
          title="Scratch cards"
          text="Scratch and see what you have won"
          icon="redeem"
          from="#E8590C"
          to="#FFB347"
        />
      ),
    },
    onPress: () => {
      reportEvent(Events.SCRATCH_CARD_HOME_WIN);
      navigate('ScratchCard');
    },
  },
  ...contests.map(({ banner_img }, position) => ({
    id: position + 3,
    name: 'ContestPayout',
    path_mobile: { uri: banner_img ?? '' },
    onPress: () => {
      reportEvent(Events.CONTEST_CARD_HOME_WIN);
      navigate('ContestScreen', { Tag: 0 });
    },
  })),
];
