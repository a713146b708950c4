import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

import { IconDisc } from '../../components/pictures/IconDisc';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { nativeDriver } from '../../utils/platform';

export const JOURNEY_RATIO = 320 / 440;

type Point = readonly [x: number, y: number];

/** The road's bends, from the start at the foot to the finish at the top. */
const bends: readonly (readonly [Point, Point, Point, Point])[] = [
  [
    [128, 418],
    [128, 376],
    [74, 368],
    [74, 318],
  ],
  [
    [74, 318],
    [74, 252],
    [244, 278],
    [244, 212],
  ],
  [
    [244, 212],
    [244, 146],
    [74, 172],
    [74, 106],
  ],
  [
    [74, 106],
    [74, 64],
    [128, 70],
    [128, 30],
  ],
];
const road = bends.map(([from, a, b, to]) => `M${from}C${a} ${b} ${to}`).join('');

/** Where the traveller is at even steps of his way. */
const steps = [0, 0.2, 0.4, 0.6, 0.8];
const way = [
  ...bends.flatMap(([p, a, b, q]) =>
    steps.map((t) =>
      [0, 1].map(
        (i) =>
          (1 - t) ** 3 * p[i] + 3 * (1 - t) ** 2 * t * a[i] + 3 * (1 - t) * t ** 2 * b[i] + t ** 3 * q[i],
      ),
    ),
  ),
  [128, 30],
];

const milestones = [
  { icon: 'flag', at: [128, 30], size: 44, color: '#1669b2' },
  { icon: 'currency-rupee', at: [74, 106], size: 56, color: colors.success },
  { icon: 'school', at: [244, 212], size: 56, color: colors.accent },
  { icon: 'how-to-reg', at: [74, 318], size: 56, color: colors.primary },
  { icon: 'place', at: [128, 412], size: 44, color: '#1669b2' },
] as const;

const trees: Point[] = [
  [24, 60],
  [296, 150],
  [22, 380],
  [292, 262],
  [28, 158],
];

/** The partner's road from the start to the finish, with somebody on his way along it. */
export function JourneyPicture({ width }: { width: number }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const ride = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 7000,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: nativeDriver,
      }),
    );
    ride.start();
    return () => ride.stop();
  }, [progress]);

  const scale = width / 320;
  const move = (axis: 0 | 1) =>
    progress.interpolate({
      inputRange: way.map((_, i) => i / (way.length - 1)),
      outputRange: way.map((point) => point[axis] * scale - 15),
    });

  return (
    <View style={{ width, height: width / JOURNEY_RATIO }}>
      <Svg width="100%" height="100%" viewBox="0 0 320 440">
        <Path
          d="M30 30C90-14 250 0 292 70 330 140 300 220 312 300 322 390 240 440 150 436 60 434 4 400 10 310 16 230-20 90 30 30Z"
          fill="#f1f7fd"
        />
        {trees.map(([x, y]) => (
          <G key={`${x} ${y}`}>
            <Ellipse cx={x} cy={y + 17} rx={11} ry={3} fill="#dbe9f6" />
            <Path d={`M${x} ${y + 16}V${y}`} stroke="#a9845f" strokeWidth={3} />
            <Circle cx={x} cy={y - 3} r={10} fill="#9bd3b4" />
            <Circle cx={x + 4} cy={y - 6} r={5} fill="#b5e0c8" />
          </G>
        ))}
        <G fill="none" strokeLinecap="round">
          <Path d={road} stroke="#c7dcf2" strokeWidth={30} />
          <Path d={road} stroke="#8ab7ee" strokeWidth={24} />
          <Path d={road} stroke={colors.white} strokeWidth={2.5} strokeDasharray="9 9" />
        </G>
      </Svg>
      <Animated.View
        style={[styles.traveller, { transform: [{ translateX: move(0) }, { translateY: move(1) }] }]}
      >
        <IconDisc icon="two-wheeler" size={30} color={colors.white} background={colors.primaryDark} />
      </Animated.View>
      {milestones.map(({ icon, at: [x, y], size, color }) => (
        <IconDisc
          key={icon}
          icon={icon}
          size={size * scale}
          color={color}
          background={colors.white}
          style={[styles.milestone, { left: (x - size / 2) * scale, top: (y - size / 2) * scale }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  traveller: { position: 'absolute', left: 0, top: 0 },
  milestone: { position: 'absolute', ...baseStyle.shadow },
});
