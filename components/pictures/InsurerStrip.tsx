import { StyleSheet, View } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';

const strips = {
  motor: { SG: colors.indigo, NB: '#e8505b', AR: colors.primary, KV: colors.skyBlue, PT: '#8a63d2' },
  tp: { UM: colors.accent, LD: colors.success, BH: colors.primaryDark, VS: '#1669b2', JN: '#c2476b' },
};

/** Marks of the insurers for motor or for third-party policies. */
export const InsurerStrip = ({ kind }: { kind: keyof typeof strips }) => (
  <View style={styles.strip}>
    {Object.entries(strips[kind]).map(([initials, color]) => (
      <View key={initials} style={[styles.mark, { borderColor: color }]}>
        <Text style={[styles.initials, { color }]}>{initials}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    maxWidth: 320,
    width: '100%',
    alignSelf: 'center',
  },
  mark: {
    width: 50,
    height: 50,
    borderRadius: 25,
    borderWidth: 2,
    backgroundColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    ...baseStyle.shadow,
  },
  initials: { fontFamily: fonts.montserratBold, fontSize: 16 },
});
