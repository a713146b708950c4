import { Pressable, StyleSheet } from 'react-native';

import { colors } from '../../config/colors';
import { ZVText } from './ZVText';

type Props = {
  label: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
};

/** An underlined text that can be pressed. Its touch area is larger than the text. */
export const TextLink = ({ label, onPress, color = colors.inspectionBlue, disabled = false }: Props) => (
  <Pressable
    accessibilityRole="link"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={{ left: 8, right: 8 }}
    onPress={onPress}
    style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
  >
    <ZVText fontType="medium" size="small" color={color} style={styles.label}>
      {label}
    </ZVText>
  </Pressable>
);

const styles = StyleSheet.create({
  touch: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  label: { textDecorationLine: 'underline' },
});
