import { StyleSheet, View } from 'react-native';

import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { DeductedSymbol, SuccessSymbol } from '../pictures/paymentSymbols';

/** Explains the two symbols for a policy's payment. */
export const SymbolKey = () => (
  <View style={styles.row}>
    <SuccessSymbol />
    <Text style={styles.word}>Successful</Text>
    <DeductedSymbol />
    <Text style={styles.word}>Deducted</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 5, paddingRight: 6 },
  word: { marginRight: 10, fontSize: 12, fontFamily: fonts.montserratSemiBold, color: '#535353' },
});
