import { Carousel } from '../../../components/Carousel';
import { type Picture, Slide } from './Slide';

export type Deal = {
  id: number;
  name: string;
  path_mobile: Picture;
  onPress: () => void;
};

/** The banners that the home tab makes itself. */
export const DealsBanner = ({ data }: { data: Deal[] }) => (
  <Carousel
    data={data}
    dotsFrom={1}
    renderItem={({ name, path_mobile, onPress }) => (
      <Slide picture={path_mobile} label={name} onPress={onPress} />
    )}
  />
);
