import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { Gradient } from '../../../platform/Gradient';
import { reportEvent } from '../../../services/reportEvent';
import { useAppSelector } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { EDGE } from '../edge';
import { CardView2 } from './CardView2';

const lines = [
  {
    line: 'motor',
    label: 'Motor',
    icon: 'directions-car',
    color: colors.primary,
    light: '#FFE3C7',
    event: Events.HOME_BUSINESS_POLICY_MOTOR,
    screen: 'PrivateCarScreen',
  },
  {
    line: 'health',
    label: 'Health',
    icon: 'favorite',
    color: '#20A36B',
    light: '#D3F3E3',
    event: Events.HOME_BUSINESS_POLICY_HEALTH,
    screen: 'HealthScreen',
  },
  {
    line: 'life',
    label: 'Life',
    icon: 'umbrella',
    color: colors.accent,
    light: '#D3DFFF',
    event: Events.HOME_BUSINESS_POLICY_LIFE,
    screen: 'LifeScreen',
  },
] as const;

/** The partner's business of the chosen period by line, and the way to the chart of all products. */
export function BusinessRow() {
  const business = useAppSelector((state) => state.app.sales.sales_details);
  const figures = useAppSelector((state) => state.app.sales.figures);
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, figures === 'coming' && styles.coming]}
      >
        {lines.map(({ line, label, icon, color, light, event, screen }) => (
          <CardView2
            key={line}
            sales={label}
            policy={business?.[line]?.number_of_policies}
            amount={business?.[line]?.total_premium}
            themeColor={light}
            icon={<IconDisc icon={icon} size={36} color={color} background={light} />}
            onClick={() => {
              reportEvent(event);
              navigate(screen);
            }}
          />
        ))}
      </ScrollView>
      <View style={styles.others}>
        <Gradient colors={['#FFFFFF00', '#FFB171']} to="right" style={styles.rule} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Others"
          onPress={() => {
            navigate('PieChart');
            reportEvent(Events.HOME_OTHER_PIECHART);
          }}
          style={styles.touch}
        >
          <View style={styles.pill}>
            <ZVText size="small" fontType="bold" color={colors.primary}>
              Others
            </ZVText>
          </View>
        </Pressable>
        <Gradient colors={['#FFB171', '#FFFFFF00']} to="right" style={styles.rule} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: EDGE, paddingVertical: 6 },
  coming: { opacity: 0.5 },
  others: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: EDGE },
  rule: { flex: 1, height: 1 },
  touch: { minHeight: 44, justifyContent: 'center' },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#FFB171',
  },
});
