import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch, useAppSelector } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { widthScale } from '../../../utils/scale';
import { getBarGraphData } from '../../renewals/actions/renewalAll';
import type { RenewalBarCounts } from '../../renewals/slices/renewalAll';

type Count = keyof RenewalBarCounts;
type Product = { label: string; pending: Count; done: Count; screen: string; event: string };

const product = (
  label: string,
  key: '2w' | '4w' | 'cv' | 'health' | 'zv_health',
  screen: string,
  event: string,
): Product => ({
  label,
  pending: `${key}_pending_renewal_count`,
  done: `${key}_done_renewal_count`,
  screen,
  event,
});

const products: Product[] = [
  {
    label: 'All',
    pending: 'all_renewal_pending_count',
    done: 'all_renewal_done_count',
    screen: 'AllRenewal',
    event: Events.HOME_RENEWAL_BAR_ALL,
  },
  product('2W', '2w', 'TwowheelerRenewal', Events.HOME_RENEWAL_BAR_2W),
  product('4W', '4w', 'PrivateCarRenewal', Events.HOME_RENEWAL_BAR_4W),
  product('CV', 'cv', 'CVRenewal', Events.HOME_RENEWAL_BAR_CV),
  product('Health', 'health', 'HealthRenewal', Events.HOME_RENEWAL_BAR_HEALTH),
  product('ZV Health', 'zv_health', 'ZVHealthRenewal', Events.HOME_RENEWAL_BAR_ZV_HEALTH),
];

type Mode = 'pending' | 'done';
const modes = [
  { mode: 'pending', label: 'Pending', color: colors.primary },
  { mode: 'done', label: 'Completed', color: '#778FD0' },
] as const;

const SECTIONS = 4;
/** The scale leaves room above the pending renewals and divides evenly. Done ones above it are cut off. */
const topOf = (pending = 0) => {
  const count = Math.round(pending);
  return count > 0 ? SECTIONS * Math.ceil((count + SECTIONS) / SECTIONS) : SECTIONS;
};

/** The renewals of the next 30 days by product, pending and done. */
export function BarGraph() {
  const dispatch = useAppDispatch();
  const latest = useAppSelector((state) => state.app.renewalAll.bargraph);
  const [counts, setCounts] = useState(latest);
  const [mode, setMode] = useState<Mode>('pending');
  // A failed request empties the slice; the chart keeps what it shows.
  if (latest && latest !== counts) setCounts(latest);

  const { hasFailed, reload } = useLoad(() => {
    const [startDate, endDate] = [0, 30].map((days) => dayjs().add(days, 'day').format('YYYY-MM-DD'));
    return dispatch(getBarGraphData({ startDate, endDate }));
  });

  const top = topOf(counts?.all_renewal_pending_count);
  return (
    <View style={styles.card}>
      <ZVText size="large" fontType="bold" color={colors.indigo}>
        Renewals
      </ZVText>
      <ModeSwitch mode={mode} onChange={setMode} />
      {hasFailed && <RetryNote text="The renewals did not load." onPress={reload} />}
      <View style={styles.chart}>
        <View style={styles.scale}>
          {Array.from({ length: SECTIONS + 1 }, (_, i) => (
            <View key={i} style={styles.index}>
              <ZVText style={styles.small}>{(top * (SECTIONS - i)) / SECTIONS}</ZVText>
              <View style={styles.mark} />
            </View>
          ))}
        </View>
        <View style={styles.axis} />
        <View style={styles.plot}>
          <View style={styles.ground} />
          {products.map((item) => (
            <Bars key={item.label} product={item} counts={counts} mode={mode} top={top} />
          ))}
        </View>
      </View>
    </View>
  );
}

const ModeSwitch = ({ mode, onChange }: { mode: Mode; onChange: (mode: Mode) => void }) => (
  <View accessibilityRole="tablist" style={[styles.switch, mode === 'done' && styles.switchDone]}>
    {modes.map((part) => {
      const isActive = part.mode === mode;
      return (
        <Pressable
          key={part.mode}
          accessibilityRole="tab"
          accessibilityLabel={part.label}
          aria-selected={isActive}
          onPress={() => onChange(part.mode)}
          style={[styles.part, isActive && { backgroundColor: part.color }]}
        >
          <ZVText size="small" fontType="bold" color={isActive ? colors.white : colors.textColor}>
            {part.label}
          </ZVText>
        </Pressable>
      );
    })}
  </View>
);

type BarsProps = { product: Product; counts: RenewalBarCounts | null; mode: Mode; top: number };

/** Both bars of a product lead to the same list, so that they are one thing to press. */
function Bars({ product: { label, screen, event, ...keys }, counts, mode, top }: BarsProps) {
  const pending = Number(counts?.[keys.pending]) || 0;
  const done = Number(counts?.[keys.done]) || 0;
  const height = (count: number) => (HEIGHT * Math.min(count, top)) / top;
  const isPending = mode === 'pending';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} renewals, ${pending} pending, ${done} completed`}
      onPress={() => {
        navigate(screen);
        reportEvent(event);
      }}
      style={({ pressed }) => [styles.product, pressed && styles.pressed]}
    >
      {counts && (
        <View style={styles.bars}>
          <View
            style={[
              styles.bar,
              isPending ? styles.strong : styles.faint,
              { height: height(pending), backgroundColor: isPending ? '#FF955A' : '#F3E3D9' },
            ]}
          >
            <View pointerEvents="box-none" style={styles.above}>
              <View style={styles.value}>
                <ZVText style={styles.count}>{pending}</ZVText>
              </View>
            </View>
          </View>
          <View
            style={[
              styles.bar,
              isPending ? styles.faint : styles.strong,
              { height: height(done), backgroundColor: isPending ? '#D6E3FF' : '#778FD0' },
            ]}
          />
        </View>
      )}
      <ZVText style={[styles.small, styles.label]}>{label}</ZVText>
    </Pressable>
  );
}

const HEIGHT = 160;
const LINE = 12;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 10 },
  switch: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 23,
    borderColor: '#778FD0',
    backgroundColor: '#EEF3FF',
  },
  switchDone: { borderColor: colors.primary, backgroundColor: '#FFF3E9' },
  part: { width: 116, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  chart: { flexDirection: 'row', marginTop: 22 },
  scale: { height: HEIGHT },
  index: {
    height: LINE,
    marginTop: -LINE / 2,
    marginBottom: HEIGHT / SECTIONS - LINE / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 2,
  },
  mark: { width: 4, height: 4, backgroundColor: colors.primary },
  small: { fontSize: 9, lineHeight: LINE, color: '#767676' },
  axis: { width: 1, height: HEIGHT, backgroundColor: '#B1B1B1' },
  // The first value needs room beside the scale.
  plot: { flex: 1, flexDirection: 'row', paddingLeft: 10 },
  ground: { position: 'absolute', left: 0, right: 0, top: HEIGHT, height: 1, backgroundColor: '#B1B1B1' },
  product: { flex: 1 },
  pressed: { opacity: 0.6 },
  bars: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 2,
  },
  bar: { borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  strong: { width: widthScale(12) },
  faint: { width: widthScale(10) },
  // The value grows to the left, away from the other bar. Without a width a phone breaks it at that of its own bar.
  above: { position: 'absolute', right: 0, bottom: '100%', width: 60, alignItems: 'flex-end' },
  value: {
    marginBottom: 2,
    paddingHorizontal: 3,
    borderRadius: 4,
    backgroundColor: '#F3E3D9',
  },
  count: { fontSize: 9, lineHeight: 13, fontFamily: fonts.montserratBold, color: '#FF955A' },
  label: {
    marginTop: HEIGHT,
    paddingTop: 4,
    textAlign: 'center',
  },
});
