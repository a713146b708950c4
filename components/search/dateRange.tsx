import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { DateField } from '../../platform/DateField';
import { ZVImage } from '../kit/ZVImage';
import { ZVText } from '../kit/ZVText';
import { type PickedRange, rangeProblem } from './filterSelection';

/** Two days that are picked one by one; a day that doesn't fit the other is refused with a message. */
export function usePickedRange(atFirst: () => PickedRange = () => ({})) {
  const [range, setRange] = useState(atFirst);
  const pick = (side: 'start' | 'end') => (date: Date) => {
    const picked = { ...range, [side]: date };
    const problem = rangeProblem(picked, side);
    if (problem) alert('Error', problem);
    else setRange(picked);
  };
  return { range, pick, clearRange: () => setRange({}) };
}

type Props = { label: string; value?: Date; min?: Date; max?: Date; onChange: (date: Date) => void };

/** One side of a range. */
export const RangeDate = ({ label, value, min, max, onChange }: Props) => (
  <View style={styles.date}>
    <ZVText size="small" fontType="medium" color={colors.hintColor}>
      {label}
    </ZVText>
    <DateField label={label} value={value} min={min} max={max} onChange={onChange}>
      <View style={styles.box}>
        <ZVText numberOfLines={1} size="small" color={value ? colors.textColor : colors.hintColor}>
          {value ? dayjs(value).format('DD/MM/YYYY') : 'DD/MM/YYYY'}
        </ZVText>
        <ZVImage name="calendar-today" size={18} color={colors.primary} />
      </View>
    </DateField>
  </View>
);

const styles = StyleSheet.create({
  date: { gap: 4 },
  box: {
    minHeight: 44,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: '#D3DFFF',
    borderRadius: 12,
  },
});
