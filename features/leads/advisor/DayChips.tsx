import dayjs from 'dayjs';
import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Rule } from '../../../components/cards/ListCard';
import { type GlyphName, ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { DateField } from '../../../platform/DateField';
import { TEAL } from './teal';

export type DayChip = 'today' | 'tomorrow' | 'date' | 'all';

type LookProps = { label: string; icon: GlyphName; isSelected: boolean };

const Look = ({ label, icon, isSelected }: LookProps) => (
  <View style={[styles.chip, isSelected && styles.selected]}>
    <ZVImage name={icon} size={20} color={isSelected ? colors.white : TEAL} />
    <ZVText size="small" fontType="medium" color={isSelected ? colors.white : null}>
      {label}
    </ZVText>
  </View>
);

type Props = {
  type: DayChip;
  /** The day that the partner has picked, YYYY-MM-DD. */
  day?: string;
  onChange: (type: DayChip, day?: string) => void;
};

/** Above the cases: the day that they are for. */
export function DayChips({ type, day, onChange }: Props) {
  const chip = (own: DayChip, label: string, icon: GlyphName): ReactNode => (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={type === own}
      onPress={() => onChange(own)}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <Look label={label} icon={icon} isSelected={type === own} />
    </Pressable>
  );
  const label = day ?? 'Choose A Date';
  return (
    <View style={styles.head}>
      <ZVText size="large" fontType="bold">
        My Calls
      </ZVText>
      <Rule />
      <View accessibilityRole="radiogroup" style={styles.rows}>
        <View style={styles.row}>
          {chip('today', 'Today', 'today')}
          {chip('tomorrow', 'Tomorrow', 'event')}
        </View>
        <View style={styles.row}>
          <View style={styles.place}>
            <DateField
              label={label}
              value={day ? dayjs(day).toDate() : undefined}
              onChange={(date) => onChange('date', dayjs(date).format('YYYY-MM-DD'))}
            >
              <Look label={label} icon="date-range" isSelected={type === 'date'} />
            </DateField>
          </View>
          {chip('all', 'All', 'list')}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: 14, paddingHorizontal: 2, paddingBottom: 6 },
  rows: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  place: { flex: 1 },
  chip: {
    height: 44,
    borderRadius: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  selected: { backgroundColor: TEAL },
  pressed: { opacity: 0.6 },
});
