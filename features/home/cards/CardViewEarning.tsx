import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { CardView } from '../../../components/cards/CardView';

type Frame = ComponentProps<typeof CardView>;
type Props = Frame & { disabled?: boolean; onPress?: () => void; accessibilityLabel?: string };

/** A card that can be tapped as a whole, unless it is disabled. */
export const CardViewEarning = ({ disabled = true, onPress, accessibilityLabel, ...card }: Props) =>
  disabled ? (
    <CardView {...card} />
  ) : (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress?.()}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <CardView {...card} />
    </Pressable>
  );

/** The same card without taps, with a picture in its lower right corner. */
export const CardViewNewMeeting = (card: Frame) => <CardView {...card} />;

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
