import { Pressable, StyleSheet } from 'react-native';

import { ZVText } from './ZVText';
import { colors } from '../../config/colors';

/** Stands where figures or rows did not load. It can be read on any ground. */
export const RetryNote = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.note}>
    <ZVText size="small" fontType="medium" color={colors.error}>
      {text} Tap to try again
    </ZVText>
  </Pressable>
);

const styles = StyleSheet.create({
  note: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
