import { Pressable, StyleSheet } from 'react-native';

import { colors } from '../../config/colors';
import { box, FieldHeader } from './boxParts';
import { ZVText } from './ZVText';

type Props = {
  header?: string;
  value?: string | number | null;
  /** Opens what changes the value. Without it the box is grey and takes no taps. */
  onPress?: () => void;
};

/** A value under its label. Unlike a field it grows with its text. */
export const TextViewer = ({ header = '', value, onPress }: Props) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    accessibilityLabel={`${header}: ${value ?? ''}`}
    disabled={!onPress}
    onPress={onPress}
  >
    <FieldHeader header={header} />
    <ZVText color={colors.black} style={[box, styles.value, !onPress && styles.fixed]}>
      {value}
    </ZVText>
  </Pressable>
);

const styles = StyleSheet.create({
  value: { height: 'auto', minHeight: 45, paddingVertical: 12, lineHeight: 18 },
  fixed: { backgroundColor: '#f0f0f0' },
});
