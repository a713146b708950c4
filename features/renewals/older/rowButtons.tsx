import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PillButton } from '../../../components/kit/PillButton';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { toTitleCase } from '../../../utils/strings';

type SolidProps = {
  value: string;
  buttonBackground: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};
type WiredProps = { name: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A button at the foot of a row. */
export const SolidButton = ({ value, buttonBackground, onPress, style }: SolidProps) => (
  <View style={[styles.solid, style]}>
    <PillButton
      value={toTitleCase(value)}
      fontType="bold"
      labelColor={colors.white}
      marginHorizontal={0}
      feedback
      style={[styles.pill, { backgroundColor: buttonBackground }, baseStyle.shadow]}
      onPress={onPress}
    />
  </View>
);

/** A way to reach the customer. */
export const WiredButton = ({ name, onPress, style }: WiredProps) => (
  <View style={[styles.wired, style]}>
    <PillButton
      value={toTitleCase(name)}
      leftIcon={name === 'call' ? 'phone' : 'share'}
      fontType="bold"
      labelColor={colors.inspectionBlue}
      marginHorizontal={0}
      feedback
      style={[styles.pill, styles.outline]}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  solid: { width: 136, flexShrink: 1 },
  wired: { width: 100 },
  pill: { paddingHorizontal: 8 },
  outline: { borderWidth: 1, borderColor: colors.inspectionBlue },
});
