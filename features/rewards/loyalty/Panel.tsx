import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';

/** A white card across the page. */
export const Panel = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.panel}>
    {title && <Text style={styles.title}>{title}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    marginTop: 15,
    marginHorizontal: 20,
    padding: 15,
    borderRadius: 20,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  title: { fontSize: 16, fontFamily: fonts.montserratSemiBold, color: '#282828' },
});
