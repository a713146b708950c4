import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';

/** Fills the place of an empty list with one line. */
export const PlainEmptyMessage = ({ message }: { message?: string }) => (
  <View style={styles.place}>
    <Text style={styles.text}>{message || 'No data found.'}</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { fontFamily: fonts.montserratSemiBold, fontSize: 18, color: colors.accent, textAlign: 'center' },
});
