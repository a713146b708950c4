import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { nativeDriver } from '../../utils/platform';
import { ZVText } from '../kit/ZVText';

/** A veil over a tile, on which the words "Coming Soon" rise and sink for as long as it is shown. */
export function ComingSoonBadge() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(progress, { toValue, duration: 1000, useNativeDriver: nativeDriver });
    const cycle = Animated.loop(Animated.sequence([to(1), Animated.delay(2000), to(0)]));
    cycle.start();
    return () => cycle.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [70, -15] });
  return (
    <View style={styles.veil}>
      <Animated.View style={[styles.words, { opacity: progress, transform: [{ translateY }] }]}>
        <ZVText fontType="bold" size="xLarge" color="#FFB171">
          Coming
        </ZVText>
        <ZVText fontType="bold" size="large" color="#1682FC">
          Soon
        </ZVText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  words: { alignItems: 'center' },
});
