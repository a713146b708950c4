import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { nativeDriver } from '../../utils/platform';
import { ZVText } from '../kit/ZVText';
import { DialogCard } from './DialogCard';

type Payload = { value?: number | string; indeterminate?: boolean };
type Form = { progress: number; indeterminate: boolean };

/** What a new payload makes of the bar. One that can't be used leaves it as it is. */
function next(form: Form, { value, indeterminate }: Payload): Form {
  const progress = value ? Number(value) : NaN;
  const moved = progress >= 0 && progress <= 1 ? { progress, indeterminate: false } : form;
  return indeterminate ? { ...moved, indeterminate } : moved;
}

/** "Downloading...". Only who opened it closes it. */
export function ProgressBar({ show, payload }: { show: boolean; payload?: Payload }) {
  const [form, setForm] = useState<Form>({ progress: 0, indeterminate: false });
  const [seen, setSeen] = useState<Payload>();
  if (payload !== seen) {
    setSeen(payload);
    if (payload) setForm(next(form, payload));
  }
  const percent = `${Math.round(form.progress * 100)}%`;
  return (
    <DialogCard show={show} style={styles.card}>
      <ZVText size="large" fontType="medium">
        Downloading...
      </ZVText>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel="Downloading"
        accessibilityValue={form.indeterminate ? undefined : { text: percent }}
        style={styles.track}
      >
        {form.indeterminate ? (
          <Runner />
        ) : (
          <View style={[styles.filled, { width: `${form.progress * 100}%` }]} />
        )}
      </View>
      {!form.indeterminate && <ZVText fontType="bold">{percent}</ZVText>}
    </DialogCard>
  );
}

/** The bar's greatest width. */
const TRACK = 320;

/** Runs along the bar for as long as nobody knows how much is left. */
function Runner() {
  const [place] = useState(() => new Animated.Value(-TRACK / 3));
  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(place, { toValue: TRACK, duration: 1200, useNativeDriver: nativeDriver }),
    );
    run.start();
    return () => run.stop();
  }, [place]);
  return <Animated.View style={[styles.filled, styles.runner, { transform: [{ translateX: place }] }]} />;
}

const styles = StyleSheet.create({
  card: { minWidth: 280, gap: 12, alignItems: 'flex-start' },
  track: { width: '100%', height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: '#bdbdbd' },
  filled: { height: '100%', backgroundColor: '#0277bd' },
  runner: { width: TRACK / 3 },
});
