import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { DeductedSymbol, SuccessSymbol } from '../pictures/paymentSymbols';

const payment = { Successful: <SuccessSymbol />, Deducted: <DeductedSymbol /> };

/** Explains the symbols on the cards of a list; those for a policy's payment, unless told otherwise. */
export const SymbolKey = ({ symbols = payment }: { symbols?: Record<string, ReactNode> }) => (
  <View style={styles.row}>
    {Object.entries(symbols).map(([word, symbol]) => (
      <Fragment key={word}>
        {symbol}
        <Text style={styles.word}>{word}</Text>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 5, paddingRight: 6 },
  word: { marginRight: 10, fontSize: 12, fontFamily: fonts.montserratSemiBold, color: '#535353' },
});
