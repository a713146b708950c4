import { StyleSheet } from 'react-native';

import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';

/** Stands at the foot of every game. */
export const GameRule = ({ color = colors.lightgray, size = 10 }: { color?: string; size?: number }) => (
  <Text style={[styles.rule, { color, fontSize: size }]}>
    We reserve the right to modify the rules at any time.
  </Text>
);

const styles = StyleSheet.create({
  rule: { margin: 20, textAlign: 'center', fontFamily: fonts.montserratMedium },
});
