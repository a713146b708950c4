import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import Svg, { G, Path, Text as SvgText } from 'react-native-svg';

import { fonts } from '../../../config/fonts';
import { nativeDriver } from '../../../utils/platform';
import { ringPoint, sector } from '../../../utils/ring';
import { widthScale, windowWidth } from '../../../utils/scale';
import { text } from '../../../utils/strings';
import type { SpinReward } from '../slices/loyalty';
import { Pointer, WheelFrame, WheelStage } from './pictures';
import { labelLines, targetAngle, winnerAt } from './wheel';

const PALETTE = [
  ...['#D9C4FD', '#FBE7C4', '#BFEBDD', '#D9C4FD', '#FBE7C4'],
  ...['#BFEBDD', '#D9C4FD', '#FBE7C4', '#BFEBDD', '#D9C4FD'],
];
/** The baselines of a label's lines, from the middle of its segment. */
const BASELINES = [-50, -32, -14, 4];

type GetWinner = (reward: SpinReward, index: number) => void;
/** What the owner starts the wheel with. */
export type Wheel = { _onPress: () => void };
type Options = {
  rewards: readonly SpinReward[];
  onRef: Ref<Wheel>;
  /** The index of the prize to stop at; a random one without it. */
  winner?: number | null;
  innerRadius?: number;
  /** Of the turn, in milliseconds. */
  duration?: number;
  colors?: readonly string[];
  textColor?: string;
  backgroundColor?: string;
  /** Draws another thing to tap under the wheel, until it turns. */
  playButton?: () => ReactNode;
  getWinner?: GetWinner;
};
type Props = {
  options: Options;
  /** The partner has tapped the wheel itself. */
  onSpinPress?: () => void;
  getWinner?: GetWinner;
};

/** Turns once, to the prize that it chose when it was built, and hands that prize over, even if it is left in mid-turn. */
export function WheelOfFortune({ options, onSpinPress, getWinner = options.getWinner }: Props) {
  const { rewards, onRef, colors = PALETTE, textColor = '#000000', backgroundColor = '#fff' } = options;
  const count = rewards.length;
  const [winner] = useState(() => options.winner ?? Math.floor(Math.random() * count));
  const [angle] = useState(() => new Animated.Value(0));
  const [isStarted, setStarted] = useState(false);
  const start = () => setStarted(true);
  useImperativeHandle(onRef, () => ({ _onPress: () => setStarted(true) }), []);

  const turn = useEffectEvent(() => {
    const duration = options.duration || 10_000;
    const toValue = targetAngle(winner, count, duration);
    const index = winnerAt(toValue, count);
    const turning = Animated.timing(angle, { toValue, duration, useNativeDriver: nativeDriver });
    turning.start(() => getWinner?.(rewards[index], index));
    return turning;
  });
  useEffect(() => {
    if (!isStarted) return;
    const turning = turn();
    return () => turning.stop();
  }, [isStarted]);

  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.place}>
      <View style={styles.stage}>
        <WheelStage size={widthScale(300)} />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Spin the wheel"
        disabled={isStarted}
        onPress={() => {
          onSpinPress?.();
          start();
        }}
        style={styles.face}
      >
        <Animated.View
          renderToHardwareTextureAndroid
          style={[styles.disc, { backgroundColor, transform: [{ rotate }] }]}
        >
          <Svg width={FACE} height={FACE} viewBox={`0 0 ${SIDE} ${SIDE}`}>
            <G rotation={-180 / count} origin={`${MIDDLE}, ${MIDDLE}`}>
              {rewards.map(({ name }, i) => (
                <Segment
                  key={i}
                  name={text(name)}
                  innerRadius={options.innerRadius || 100}
                  start={i / count}
                  part={1 / count}
                  fill={colors[i % colors.length]}
                  textColor={textColor}
                />
              ))}
            </G>
          </Svg>
        </Animated.View>
        <View pointerEvents="none" style={styles.frame}>
          <WheelFrame size={widthScale(320)} />
        </View>
        <View pointerEvents="none" style={styles.frame}>
          <Pointer />
        </View>
      </Pressable>
      {!isStarted && options.playButton && (
        <Pressable accessibilityRole="button" onPress={start}>
          {options.playButton()}
        </Pressable>
      )}
    </View>
  );
}

/** The drawing has a unit for each point of the screen's width, and is shown smaller. */
const SIDE = windowWidth;
const MIDDLE = SIDE / 2;
const FACE = widthScale(280);

type SegmentProps = {
  name: string;
  innerRadius: number;
  start: number;
  part: number;
  fill: string;
  textColor: string;
};

function Segment({ name, innerRadius, start, part, fill, textColor }: SegmentProps) {
  const middle = start + part / 2;
  const [x, y] = ringPoint(MIDDLE, (innerRadius + MIDDLE) / 2, middle);
  return (
    <G>
      <Path d={sector(MIDDLE, { outer: MIDDLE, inner: innerRadius }, start, part)} fill={fill} />
      <G rotation={middle * 360} origin={`${x}, ${y}`}>
        {labelLines(name).map((line, i) => (
          <SvgText
            key={i}
            x={x}
            y={y + BASELINES[i]}
            fill={textColor}
            fontSize={14}
            fontFamily={fonts.montserratMedium}
            textAnchor="middle"
          >
            {line}
          </SvgText>
        ))}
      </G>
    </G>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  stage: { position: 'absolute', top: widthScale(290) },
  face: {
    width: widthScale(320),
    height: widthScale(320),
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { borderRadius: FACE / 2 },
  frame: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
