import { ScrollView, StyleSheet, View } from 'react-native';

import { ZVText } from '../../components/kit/ZVText';
import { RowGuard } from '../../components/list/RowGuard';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { readRows } from '../../utils/rows';
import { widthScale } from '../../utils/scale';

type Plan = { name?: string; policies?: number; amount?: number };

const PlanCard = ({ name, policies, amount }: Plan) => (
  <View style={styles.card}>
    <ZVText fontType="bold" color={colors.primary} style={styles.line}>
      {name}
    </ZVText>
    <ZVText size="small" fontType="medium" style={styles.line}>{`NOP ${policies || 0}`}</ZVText>
    <ZVText size="small" fontType="medium" style={styles.line}>{`₹ ${amount || 0}`}</ZVText>
  </View>
);

type Props<Row> = { rows: readonly Row[] | undefined; toPlan: (row: Row) => Plan };

/** How much the partner has sold of each plan. */
export const PlanStrip = <Row,>({ rows, toPlan }: Props<Row>) => (
  <View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
    >
      {readRows<Row>(rows).map((row, index) => (
        <RowGuard key={index} row={row} render={(plan) => <PlanCard {...toPlan(plan)} />} />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: 14, paddingVertical: 4 },
  card: {
    width: widthScale(120),
    padding: 10,
    gap: 2,
    alignItems: 'center',
    borderRadius: 16,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  line: { textAlign: 'center' },
});
