import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { ZVImage } from '../kit/ZVImage';

/** Opens the filters of a list; a dot tells that one is in force. */
export const FilterButton = ({ isActive, onPress }: { isActive: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={isActive ? 'Filter, active' : 'Filter'}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <ZVImage name="tune" color={colors.primary} />
    {isActive && <View style={styles.dot} />}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  dot: {
    position: 'absolute',
    top: 8,
    right: 10,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.error,
  },
});
