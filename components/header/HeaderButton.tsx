import { Pressable, StyleSheet } from 'react-native';

import { colors } from '../../config/colors';
import { type GlyphName, ZVImage } from '../kit/ZVImage';

type Props = { icon: GlyphName; label: string; color?: string; size?: number; onPress: () => void };

/** An icon to press in the bar above a screen. */
export const HeaderButton = ({ icon, label, color = colors.primary, size, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <ZVImage name={icon} color={color} size={size} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
