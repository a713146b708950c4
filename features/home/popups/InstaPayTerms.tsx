import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';

const TERMS = [
  'You have opted for Instapay. Please note, your payout will be 1% less than the standard grid.',
  'Opting in or out of Instapay will be applicable only for policies issued on the next day.',
  'Instapay is applicable for Two Wheeler, four wheeler and commercial vehicle policies and the payout will be released within 3 days following the issuance of the policy.',
  'All cases related to tariff discounts will be excluded from Instapay and will be settled in the monthly payout cycle.',
  'The payout statement will be shared according to the monthly payout cycle.',
];

/** What the partner agrees to by switching instant payouts on or off. */
export const InstaPayTerms = ({ isON = true }: { isON?: boolean }) => (
  <View style={styles.terms}>
    <IconDisc icon="bolt" size={48} color={colors.white} background={colors.primary} style={styles.picture} />
    <ZVText size="large" fontType="bold" color={isON ? '#20C374' : '#ED614D'} style={styles.title}>
      Turn {isON ? 'on' : 'off'} Insta pay
    </ZVText>
    <ZVText fontType="bold">Terms & Conditions</ZVText>
    {TERMS.map((term, i) => (
      <View key={term} style={styles.term}>
        <ZVText size="small" style={styles.number}>
          {i + 1}.
        </ZVText>
        <ZVText size="small" style={styles.text}>
          {term}
        </ZVText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  terms: { gap: 6 },
  picture: { alignSelf: 'center' },
  title: { textAlign: 'center' },
  term: { flexDirection: 'row', gap: 6 },
  number: { width: 14 },
  text: { flex: 1, lineHeight: 16 },
});
