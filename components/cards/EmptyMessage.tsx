import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { ZVText } from '../kit/ZVText';
import { EmptySearch } from '../pictures/EmptySearch';

/** Tells what a list was searched for and in which category, when it holds nothing. */
export const EmptyMessage = ({ text = '', category = '' }: { text?: string; category?: string }) => (
  <View style={styles.place}>
    <ZVText fontType="medium" color={colors.hintColor} style={styles.line}>
      {`Sorry, we couldn't find any ${text}`}
    </ZVText>
    <ZVText fontType="medium" color={colors.hintColor} style={styles.line}>
      {'for '}
      <Text style={styles.category}>{`"${category}".`}</Text>
    </ZVText>
    <EmptySearch size={250} />
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: 50, paddingHorizontal: 20, alignItems: 'center' },
  line: { textAlign: 'center' },
  category: { fontFamily: fonts.montserratSemiBold, color: colors.textColor },
});
