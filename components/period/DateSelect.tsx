import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { readDay } from '../../utils/dates';
import { DialogCard } from '../dialogs/DialogCard';
import { ZVText } from '../kit/ZVText';
import { ZVTouchButton } from '../kit/ZVTouchButton';
import { MonthCalendar } from './MonthCalendar';

type RangeProps = {
  closeModal: () => void;
  onApply?: (startDate: string, endDate: string) => void;
  /** The range that is chosen at first, DD/MM/YYYY. */
  startDate?: string | null;
  endDate?: string | null;
};

/** Asks for a range of days. It closes by its own two buttons only; after "Apply" its owner closes it. */
export const DateSelect = ({ modalVisible, ...range }: RangeProps & { modalVisible: boolean }) => (
  <DialogCard show={modalVisible} style={styles.card}>
    <Range {...range} />
  </DialogCard>
);

/** Mounted anew each time the dialog opens, so it always begins with the given range. */
function Range({ closeModal, onApply, startDate, endDate }: RangeProps) {
  const [start, setStart] = useState(endDate ? readDay(startDate) : undefined);
  const [end, setEnd] = useState(startDate ? readDay(endDate) : undefined);
  const [side, setSide] = useState<'start' | 'end'>('start');
  const isStart = side === 'start';
  const today = dayjs();

  const pick = (day: Dayjs) => {
    if (isStart) setStart(day);
    else setEnd(day);
    if (isStart || !start) setSide(isStart ? 'end' : 'start');
  };
  const apply = () => {
    if (start && end) onApply?.(start.format('DD/MM/YYYY'), end.format('DD/MM/YYYY'));
    else alert('', 'Please select start date and end date');
  };

  return (
    <>
      <View accessibilityRole="tablist" style={styles.row}>
        <Side label="Start Date" day={start} isActive={isStart} onPress={() => setSide('start')} />
        <Side label="End Date" day={end} isActive={!isStart} onPress={() => setSide('end')} />
      </View>
      <MonthCalendar
        key={side}
        initial={(isStart ? (start ?? end) : (end ?? start)) ?? today}
        min={isStart ? undefined : start}
        max={isStart && end ? end : today}
        marked={[start, end]}
        onPick={pick}
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <ZVTouchButton buttonType="wired" value="Cancel" marginHorizontal={0} onPress={closeModal} />
        </View>
        <View style={styles.half}>
          <ZVTouchButton value="Apply" marginHorizontal={0} onPress={apply} />
        </View>
      </View>
    </>
  );
}

type SideProps = { label: string; day?: Dayjs; isActive: boolean; onPress: () => void };

const Side = ({ label, day, isActive, onPress }: SideProps) => (
  <Pressable
    accessibilityRole="tab"
    accessibilityLabel={label}
    aria-selected={isActive}
    onPress={onPress}
    style={styles.half}
  >
    <View style={[styles.side, isActive && styles.active]}>
      <ZVText fontType="bold" color={isActive ? colors.white : colors.textColor}>
        {label}
      </ZVText>
      <ZVText
        size="small"
        fontType="medium"
        color={isActive ? colors.white : colors.hintColor}
        style={styles.day}
      >
        {day?.format('D, MMMM, YYYY')}
      </ZVText>
    </View>
    {isActive && <View style={styles.pointer} />}
  </Pressable>
);

const styles = StyleSheet.create({
  card: { padding: 14 },
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: 10 },
  half: { flex: 1 },
  side: {
    flexGrow: 1,
    alignItems: 'center',
    minHeight: 50,
    padding: 7,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: '#F5F4F2',
  },
  day: { textAlign: 'center' },
  active: { backgroundColor: colors.primary },
  pointer: {
    position: 'absolute',
    bottom: 7,
    alignSelf: 'center',
    width: 12,
    height: 12,
    backgroundColor: colors.primary,
    transform: [{ rotate: '45deg' }],
  },
});
