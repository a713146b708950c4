import { Pressable, StyleSheet, View } from 'react-native';

import { Carousel } from '../../../components/Carousel';
import { Image } from '../../../platform/Image';
import { useAppWindow } from '../../../utils/scale';
import type { LoyaltyBannerItem } from '../slices/loyalty';

type Props = { data?: readonly LoyaltyBannerItem[]; onPress: () => void };

/** The pictures of popular vouchers; the next one looks in at the side. */
export function VoucherCarousel({ data = [], onPress }: Props) {
  const { width } = useAppWindow();
  return (
    <View style={styles.place}>
      <Carousel
        data={data}
        dotsFrom={1}
        slideWidth={width - 90}
        renderItem={({ app_image }, index) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Voucher ${index + 1}`}
            onPress={onPress}
            style={styles.slide}
          >
            <Image source={{ uri: app_image }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: 11 },
  slide: {
    height: 140,
    marginTop: 10,
    marginLeft: 10,
    // The dots stand in the strip below.
    marginBottom: 30,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: '#EAF1FB',
  },
});
