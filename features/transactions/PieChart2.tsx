import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../components/cards/CardView';
import { Icon } from '../../components/kit/Icon';
import { ZVText } from '../../components/kit/ZVText';
import { FiguresNote } from '../../components/period/FiguresNote';
import { TopTabBar } from '../../components/period/TopTabBar';
import { colors } from '../../config/colors';
import { type RootState, useAppSelector } from '../../store';
import { retunAmountForamte } from '../../utils/amounts';
import { navigate } from '../../utils/navigation';
import { DonutChart } from './DonutChart';

type Sales = RootState['app']['sales'];
type Line = { label: string; color: string; screen: string; amount: (sales: Sales) => unknown };

const lines: Line[] = [
  {
    label: 'Motor Sales',
    color: '#FF577E',
    screen: 'PrivateCarScreen',
    amount: ({ sales_details }) => sales_details?.motor?.total_premium,
  },
  {
    label: 'Health Sales',
    color: '#46DEF4',
    screen: 'HealthScreen',
    amount: ({ sales_details }) => sales_details?.health?.total_premium,
  },
  {
    label: 'Life Sales',
    color: '#FF8D53',
    screen: 'LifeScreen',
    amount: ({ sales_details }) => sales_details?.life?.total_premium,
  },
  { label: 'ZV Loans', color: '#25D8DB', screen: 'ZVLoan', amount: ({ zvloan }) => zvloan?.total_amount },
  {
    label: 'ZV Kestro',
    color: '#5989DE',
    screen: 'ZVAutoLoanDisbursal',
    amount: ({ zvAutoloans }) => zvAutoloans?.loan_disbursed,
  },
  {
    label: 'ZV Health',
    color: '#9727DC',
    screen: 'HealthWellnessScreen',
    amount: ({ zvsales_details }) => zvsales_details?.Premium,
  },
];

/** The partner's business of the chosen period, line by line. It shows what the period filter has loaded. */
export function PieChart2() {
  const sales = useAppSelector((state) => state.app.sales);
  // The services may send a number as text, or something that is none.
  const values = lines.map(({ amount }) => Math.max(0, Number(amount(sales)) || 0));
  const total = values.reduce((sum, value) => sum + value, 0);
  const rows = lines.map((line, index) => ({
    ...line,
    value: values[index],
    share: total > 0 ? `${(values[index] * (100 / total)).toFixed(1)}%` : '',
  }));

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View>
        <TopTabBar apiCallOnInitiate={false} />
        <FiguresNote />
      </View>
      <View style={[styles.figures, sales.figures === 'coming' && styles.coming]}>
        <CardView>
          <View style={styles.card}>
            <ZVText fontType="bold">Partner Business</ZVText>
            <View style={styles.legend}>
              {rows.map(({ label, color }) => (
                <View key={label} style={styles.key}>
                  <View style={[styles.dot, { backgroundColor: color }]} />
                  <ZVText size="small" fontType="medium">
                    {label}
                  </ZVText>
                </View>
              ))}
            </View>
          </View>
        </CardView>
        {total > 0 && (
          <DonutChart slices={rows.map(({ value, color, share }) => ({ value, color, label: share }))}>
            <ZVText size="small" fontType="medium" color={colors.hintColor}>
              Total Business
            </ZVText>
            <ZVText fontType="bold" numberOfLines={1} adjustsFontSizeToFit>
              {`₹ ${retunAmountForamte(Math.round(total))}`}
            </ZVText>
          </DonutChart>
        )}
        <CardView>
          <View style={[styles.row, styles.head]}>
            <ZVText fontType="bold" style={styles.label}>
              LOB’s
            </ZVText>
            <ZVText fontType="bold" style={styles.business}>
              Business
            </ZVText>
          </View>
          {rows.map(({ label, share, value, screen }) => (
            <View key={label} style={styles.row}>
              <View style={styles.label}>
                <ZVText fontType="medium">{label}</ZVText>
                {!!share && (
                  <ZVText size="small" color={colors.hintColor}>
                    {share}
                  </ZVText>
                )}
              </View>
              <ZVText fontType="bold">{`₹${retunAmountForamte(value)}`}</ZVText>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`Open ${label}`}
                onPress={() => navigate(screen)}
                style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
              >
                <Icon name="chevron-right" size={26} color={colors.primary} />
              </Pressable>
            </View>
          ))}
        </CardView>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { padding: 14, gap: 16 },
  figures: { gap: 16 },
  coming: { opacity: 0.5 },
  card: { padding: 14 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 10, rowGap: 10 },
  key: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingLeft: 16,
    borderTopWidth: 1,
    borderTopColor: colors.smoke,
  },
  head: { borderTopWidth: 0 },
  label: { flex: 1 },
  business: { marginRight: 48 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
