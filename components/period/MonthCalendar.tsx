import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { ZVImage } from '../kit/ZVImage';
import { ZVText } from '../kit/ZVText';

type Props = {
  /** A day of the month that shows first. */
  initial: Dayjs;
  min?: Dayjs;
  max: Dayjs;
  marked: (Dayjs | undefined)[];
  onPick: (day: Dayjs) => void;
};

const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

/** One month at a time. Days before `min` and after `max` can't be picked. */
export function MonthCalendar({ initial, min, max, marked, onPick }: Props) {
  const [first, setFirst] = useState(() => initial.startOf('month'));
  const today = dayjs();
  const days = Array.from({ length: first.daysInMonth() }, (_, i) => first.add(i, 'day'));
  const isOut = (day: Dayjs) => day.isAfter(max, 'day') || !!min?.isAfter(day, 'day');

  const step = (months: 1 | -1) => {
    const isBack = months < 0;
    const blocked = isBack ? !!min && !first.isAfter(min, 'month') : !first.isBefore(max, 'month');
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isBack ? 'Previous month' : 'Next month'}
        disabled={blocked}
        onPress={() => setFirst(first.add(months, 'month'))}
        style={styles.step}
      >
        <ZVImage
          name={isBack ? 'chevron-left' : 'chevron-right'}
          size={26}
          color={blocked ? '#D5D3CE' : colors.primary}
        />
      </Pressable>
    );
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        {step(-1)}
        <ZVText fontType="bold">{first.format('MMMM YYYY')}</ZVText>
        {step(1)}
      </View>
      <View style={styles.days}>
        {WEEKDAYS.map((name) => (
          <ZVText key={name} size="small" color={colors.hintColor} style={styles.weekday}>
            {name}
          </ZVText>
        ))}
        {days.map((day, i) => {
          const isMarked = marked.some((other) => other?.isSame(day, 'day'));
          const color = isOut(day) ? '#C9C6C0' : day.isSame(today, 'day') ? colors.primary : colors.textColor;
          return (
            <Pressable
              key={i}
              accessibilityRole="radio"
              accessibilityLabel={day.format('D MMMM YYYY')}
              aria-checked={isMarked}
              disabled={isOut(day)}
              onPress={() => onPick(day)}
              style={[styles.day, i === 0 && { marginLeft: `${first.day() * DAY}%` }]}
            >
              <View style={[styles.number, isMarked && styles.marked]}>
                <ZVText fontType="medium" color={isMarked ? colors.white : color}>
                  {day.date()}
                </ZVText>
              </View>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/** A little less than a seventh: phones round up, and the seventh day would not fit into its row. */
const DAY = 14.28;
const WIDTH = `${DAY}%` as const;

const styles = StyleSheet.create({
  // As high as the longest month, so that the buttons below stay in place.
  calendar: { alignSelf: 'stretch', minHeight: 310 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: WIDTH, textAlign: 'center', marginBottom: 4 },
  day: { width: WIDTH, height: 40, alignItems: 'center', justifyContent: 'center' },
  number: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  marked: { backgroundColor: colors.primary },
});
