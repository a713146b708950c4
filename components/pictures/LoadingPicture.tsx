import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { colors } from '../../config/colors';
import { nativeDriver } from '../../utils/platform';
import { LogoMark } from './Logo';

/** The app's mark on a white disc with an arc that runs round it, in the middle of a square. */
export function LoadingPicture({ size }: { size: number }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1100,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.square, { width: size, height: size }]}>
      <Svg width={96} height={96} viewBox="0 0 96 96">
        <Circle cx={48} cy={48} r={46} fill={colors.white} />
        <Circle cx={48} cy={48} r={38} stroke="#FFE7CF" strokeWidth={5} fill="none" />
        <G transform="translate(22.5 18.5)">
          <LogoMark />
        </G>
      </Svg>
      <Animated.View style={[styles.arc, { transform: [{ rotate }] }]}>
        <Svg width={96} height={96} viewBox="0 0 96 96">
          <Path
            d="M48 10a38 38 0 0 1 38 38"
            stroke={colors.primary}
            strokeWidth={5}
            strokeLinecap="round"
            fill="none"
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  arc: { position: 'absolute' },
});
