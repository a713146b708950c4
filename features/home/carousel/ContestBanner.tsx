import { Carousel } from '../../../components/Carousel';
import { Events } from '../../../config/events';
import type { ContestPayoutItem } from '../../rewards/slices/contest';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { Slide } from './Slide';

type Props = { data: ContestPayoutItem[] | null | undefined; username?: string };

/** The banners of the running contests. */
export const ContestBanner = ({ data, username = '' }: Props) => (
  <Carousel
    data={data}
    dotsFrom={2}
    renderItem={({ banner_img, contest_name }) => (
      <Slide
        picture={{ uri: banner_img ?? '' }}
        label={text(contest_name) || 'Contest'}
        onPress={() => {
          ZVFirebase.shootEvent(Events.CONTEST_CARD_HOME_WIN, { username });
          navigate('ContestScreen', { Tag: 0 });
        }}
      />
    )}
  />
);
