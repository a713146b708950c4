import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { text } from '../../utils/strings';
import { box, FieldHeader, fixed } from './boxParts';
import { Icon } from './Icon';
import { ZVText } from './ZVText';

type Props = {
  header?: string;
  isRequired?: boolean;
  value?: string | number | null;
  /** Stands there until there is a value. */
  placeholder?: string;
  /** Opens what changes the value. Without it the box is grey and takes no taps. */
  onPress?: () => void;
  /** Shows that a press opens a list. */
  hasChevron?: boolean;
};

/** A value under its label. Unlike a field it grows with its text. */
export const TextViewer = ({ header = '', value, placeholder = '', onPress, ...look }: Props) => (
  <Pressable
    role={onPress ? 'button' : 'group'}
    accessibilityLabel={`${header || placeholder}: ${text(value) || (placeholder === header ? '' : placeholder)}`}
    disabled={!onPress}
    onPress={onPress}
  >
    {!!header && <FieldHeader header={header} isRequired={look.isRequired} />}
    <View style={[box, styles.box, !onPress && fixed]}>
      <ZVText color={value ? colors.black : colors.hintColor} style={styles.value}>
        {value || placeholder}
      </ZVText>
      {look.hasChevron && <Icon name="keyboard-arrow-down" size={22} color={colors.hintColor} />}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', height: 'auto', minHeight: 45, paddingVertical: 10 },
  value: { flex: 1, minWidth: 0, lineHeight: 18 },
});
