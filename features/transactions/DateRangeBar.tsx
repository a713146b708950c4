import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { RangeDate, usePickedRange } from '../../components/search/dateRange';
import { missingDate } from '../../components/search/filterSelection';
import { alert } from '../../platform/alert';

export type DateRangeBarHandle = { clearDate: () => void };
type Props = {
  onApply: (range: { startDate: Date; endDate: Date }) => void;
  ref?: Ref<DateRangeBarHandle>;
};

/** Asks for two days up to today. */
export function DateRangeBar({ onApply, ref }: Props) {
  const { range, pick, clearRange } = usePickedRange();
  useImperativeHandle(ref, () => ({ clearDate: clearRange }));
  const { start, end } = range;
  const today = new Date();
  return (
    <View style={styles.bar}>
      <View style={styles.dates}>
        <View style={styles.half}>
          <RangeDate label="Start Date" value={start} max={today} onChange={pick('start')} />
        </View>
        <View style={styles.half}>
          <RangeDate label="End Date" value={end} max={today} onChange={pick('end')} />
        </View>
      </View>
      <ZVTouchButton
        value="Get Result"
        marginHorizontal={0}
        onPress={() => {
          if (start && end) onApply({ startDate: start, endDate: end });
          else alert('Error', missingDate(range));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 14, paddingVertical: 8, gap: 6 },
  dates: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
