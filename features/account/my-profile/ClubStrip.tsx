/*
 * Draws the club's levels as a row of equally wide steps that scrolls sideways, with the way up to
 * the partner's rank in dark. The ranks are places in `CLUBS`, and an effect moves the strip when
 * the rank changes.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { CLUBS } from './clubs';

/** The levels of the club, with the one that the partner has reached. */
export function ClubStrip({ rank }: { rank: number }) {
  const strip = useRef<ScrollView>(null);
  // Leaves the level before the reached one at the left edge: rank 3 scrolls by 2 * 84 = 168.
  useEffect(() => strip.current?.scrollTo({ x: (rank - 1) * LEVEL }), [rank]);
  // Each level draws half a line on either side of its dot. At rank 2, levels 0 and 1 have both
  // halves dark and level 2 just the left one, so the dark way ends at its dot, the one dark dot.
  const ink = (isReached: boolean) => (isReached ? colors.primaryDark : colors.lightgray);
  return (
    <View style={styles.band}>
      <ZVText fontType="bold" color={colors.indigo} style={styles.title}>
        Club Zovimo
      </ZVText>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false}>
        {CLUBS.map(({ label }, level) => (
          <View key={label} aria-selected={level === rank} style={styles.level}>
            <View style={styles.way}>
              <View style={[styles.line, { backgroundColor: ink(rank >= level) }]} />
              <View style={[styles.dot, { backgroundColor: ink(rank === level) }]} />
              <View style={[styles.line, { backgroundColor: ink(rank > level) }]} />
            </View>
            <ZVText size="small" fontType="medium" color={ink(rank === level)}>
              {label}
            </ZVText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Serves as the width of a level and as the step of the scrolling; a gap between levels would have
 * to be added to both.
 */
const LEVEL = 84;
const styles = StyleSheet.create({
  band: { paddingVertical: 12, backgroundColor: colors.white },
  title: { paddingHorizontal: 16, marginBottom: 10 },
  level: { width: LEVEL, alignItems: 'center', gap: 6 },
  way: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 2 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
