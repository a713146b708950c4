import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Image } from '../../../platform/Image';
import { EDGE } from '../edge';

/** A banner's picture: its address, or a drawing of the app. */
export type Picture = { uri: string } | { drawing: ReactNode };
type Props = { picture: Picture; label: string; onPress: () => void };

/** One banner that can be tapped anywhere. */
export const Slide = ({ picture, label, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={'uri' in picture ? label : undefined /* its own words */}
    onPress={onPress}
    style={({ pressed }) => [styles.slide, pressed && styles.pressed]}
  >
    {'uri' in picture ? (
      <Image source={picture} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    ) : (
      picture.drawing
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  slide: {
    height: 140,
    marginHorizontal: EDGE,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#EAF1FB',
  },
  pressed: { opacity: 0.85 },
});
