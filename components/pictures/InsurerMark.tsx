import { StyleSheet, View } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { text } from '../../utils/strings';
import { IconDisc } from './IconDisc';

const inks = [
  ...[colors.indigo, '#e8505b', colors.accent, '#b35a00', colors.primary, '#0f8f88'],
  ...['#1669b2', '#8a63d2', colors.success, '#c2476b', '#5b6b2f'],
];

/** "Sagar Suraksha" has the initials SS, "Vindhya" has VI. */
function initialsOf(name: string) {
  const [first, second] = name.split(/[\s-]+/);
  return (second ? first[0] + second[0] : first.slice(0, 2)).toUpperCase();
}

/** An insurer's initials on a disc, in the same colour wherever they stand. Without a name, a general mark. */
export function InsurerMark({ name: given, size = 50 }: { name?: string | null; size?: number }) {
  const name = text(given).trim();
  if (!name)
    return <IconDisc icon="health-and-safety" size={size} color={colors.accent} background="#D3DFFF" />;
  const initials = initialsOf(name);
  const ink = inks[[...initials].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % inks.length];
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={name}
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2, borderColor: ink }]}
    >
      <Text style={[styles.initials, { fontSize: size * 0.32, color: ink }]}>{initials}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    borderWidth: 2,
    backgroundColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    ...baseStyle.shadow,
  },
  initials: { fontFamily: fonts.montserratBold },
});
