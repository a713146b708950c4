import { StyleSheet, View } from 'react-native';

import { Cells, Rule } from '../../../components/cards/ListCard';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Downloads } from './Downloads';
import type { Summary } from './summary';

/** What the partner asked for. */
export const RequestSummary = ({ short, long, kyc, documents }: Summary) => (
  <View style={styles.summary}>
    <Cells values={short} />
    {!kyc && <Rule />}
    {Object.entries(long).map(([label, value]) => (
      <View key={label} style={styles.value}>
        <ZVText size="small" fontType="medium" color={colors.hintColor}>
          {label}
        </ZVText>
        <ZVText fontType="medium">{value}</ZVText>
      </View>
    ))}
    {kyc && (
      <>
        <ZVText fontType="bold">KYC Details</ZVText>
        <Cells values={kyc} />
      </>
    )}
    {documents && (
      <>
        {kyc && <Rule />}
        <Downloads heading="Attached Documents" files={documents} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({ summary: { gap: 10 }, value: { gap: 2 } });
