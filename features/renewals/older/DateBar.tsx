import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextLink } from '../../../components/kit/TextLink';
import { RangeDate } from '../../../components/search/dateRange';
import { type PickedRange, rangeProblem } from '../../../components/search/filterSelection';
import { alert } from '../../../platform/alert';
import { debounce } from '../../../utils/debounce';

type Props = {
  range: PickedRange;
  min: Date;
  max: Date;
  onPick: (range: PickedRange) => void;
  /** The two days fit together. */
  onComplete: (start: Date, end: Date) => void;
  onCancel: () => void;
};

/** The date picker is still closing when a day is refused. */
const PAUSE = 510;

/** Asks for the first and the last due date, in any order. */
export function DateBar({ range, min, max, onPick, onComplete, onCancel }: Props) {
  const [refuseLater] = useState(() =>
    debounce(() => alert('', 'End date should be greater than start date.'), PAUSE),
  );
  useEffect(() => refuseLater.cancel, [refuseLater]);

  const pick = (side: 'start' | 'end') => (date: Date) => {
    refuseLater.cancel();
    const picked = { ...range, [side]: date };
    const { start, end } = picked;
    onPick(picked);
    if (start && end && !rangeProblem(picked, side)) onComplete(start, end);
    else if (end) refuseLater();
  };
  return (
    <View style={styles.bar}>
      <View style={styles.date}>
        <RangeDate label="Start Date" value={range.start} min={min} max={max} onChange={pick('start')} />
      </View>
      <View style={styles.date}>
        <RangeDate label="End Date" value={range.end} min={min} max={max} onChange={pick('end')} />
      </View>
      <TextLink label="cancel" onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  date: { flex: 1 },
});
