import { Carousel } from '../../../components/Carousel';
import { openURL } from '../../../utils/links';
import { followProductTag } from '../followProductTag';
import type { HomeCarouselItem } from '../slices/sales';
import { notificationRedirection } from './notificationRedirection';
import { Slide } from './Slide';

/** The engagement service's banners. A tap follows the product tag, or else the link. */
export const HomeBanner = ({ data }: { data: HomeCarouselItem[] | null }) => (
  <Carousel
    data={data}
    dotsFrom={1}
    renderItem={({ path_mobile, app_product_tag, app_redirect_url }, index) => (
      <Slide
        picture={{ uri: path_mobile }}
        label={`Offer ${index + 1}`}
        onPress={() => {
          const isFollowed = followProductTag(notificationRedirection, app_product_tag);
          if (!isFollowed && app_redirect_url) void openURL(app_redirect_url);
        }}
      />
    )}
  />
);
