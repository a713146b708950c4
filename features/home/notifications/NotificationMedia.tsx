import { Pressable, StyleSheet, View } from 'react-native';

import { IconDisc } from '../../../components/pictures/IconDisc';
import type { Slide } from '../../../components/slider/ChildItem';
import { ImageSlider } from '../../../components/slider/ImageSlider';
import { colors } from '../../../config/colors';
import { Image } from '../../../platform/Image';
import type { NotificationItem } from '../../../store/common/notifications';
import { openURL } from '../../../utils/links';
import { readRows } from '../../../utils/rows';

type Props = { item: NotificationItem; onZoom: (item: NotificationItem) => void };

/** The pictures or the film of a notification: slides before a film, a film before a picture. */
export function NotificationMedia({ item, onZoom }: Props) {
  const { carousel, is_video, video_link, image, gif } = item;
  const slides = readRows<Slide>(carousel);
  if (slides.length)
    return (
      <View style={styles.slides}>
        <ImageSlider data={slides} />
      </View>
    );
  if (is_video)
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Play the video"
        onPress={() => video_link && void openURL(video_link)}
      >
        <View style={styles.picture}>
          <Image source={{ uri: image || undefined }} resizeMode="contain" style={StyleSheet.absoluteFill} />
          <View style={styles.veil}>
            <IconDisc icon="play-arrow" size={56} color={colors.white} background="#E02020" />
          </View>
        </View>
      </Pressable>
    );
  if (!image) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Enlarge the picture"
      onPress={() => onZoom(item)}
    >
      <Image source={{ uri: gif || image }} resizeMode="contain" style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  slides: { paddingBottom: 12 },
  picture: { width: '100%', height: 200, backgroundColor: colors.white },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.accent}4D`,
  },
});
