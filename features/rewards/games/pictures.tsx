import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { nativeDriver } from '../../../utils/platform';
import { ringPoint } from '../../../utils/ring';
import { heightScale, widthScale } from '../../../utils/scale';
import { Coin } from '../loyalty/Coin';
import { WheelPicture } from '../loyalty/Poster';

/** A wheel that has turned enough for today. */
export const RestingWheel = () => (
  <View style={styles.resting}>
    <WheelPicture size={widthScale(230)} />
    <IconDisc icon="bedtime" size={70} color="#FFCE51" background="#12407f" style={styles.moon} />
  </View>
);

export const QuestionMarks = () => (
  <>
    <Text style={styles.oops}>Oops!</Text>
    <IconDisc icon="quiz" size={widthScale(200)} color="#175CBE" background="#E4EFFC" />
  </>
);

/** The rim with its lamps, which stands still around the turning wheel. */
export const WheelFrame = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 320 320">
    <Circle cx={160} cy={160} r={148} fill="none" stroke="#E5A629" strokeWidth={20} />
    <Circle cx={160} cy={160} r={149} fill="none" stroke="#F27F21" strokeWidth={13} />
    {Array.from({ length: 20 }, (_, i) => {
      const [x, y] = ringPoint(160, 149, i / 20);
      return <Circle key={i} cx={x} cy={y} r={4} fill={i % 2 ? '#FFF3D2' : '#FFCE51'} />;
    })}
  </Svg>
);

/** The knob in the middle of the wheel, with the hand that shows the prize. */
export const Pointer = () => (
  <View style={styles.knob}>
    <Svg width={30} height={45} style={styles.hand}>
      <Path d="M15 0l15 45H0z" fill="#f9bf50" />
    </Svg>
    <Gradient colors={['#fedd89', '#FFCE51', '#e5a629']} to="bottom right" style={styles.knob} />
  </View>
);

export const WheelStage = ({ size }: { size: number }) => (
  <Svg width={size} height={size * 0.24} viewBox="0 0 300 72">
    <Path d="M110 0h80l14 40H96z" fill="#E5A629" />
    <Path d="M30 40v12c0 26 240 26 240 0V40z" fill="#C96312" />
    <Ellipse cx={150} cy={40} rx={120} ry={19} fill="#F27F21" />
    <Ellipse cx={150} cy={37} rx={96} ry={13} fill="#FFB171" />
  </Svg>
);

/** The light behind the wheel. */
export const Glow = () => (
  <View pointerEvents="none" style={styles.glow}>
    <Svg width={widthScale(375)} height={widthScale(375)} viewBox="0 0 100 100">
      {[50, 47, 44].map((radius) => (
        <Circle key={radius} cx={50} cy={50} r={radius} fill={colors.white} opacity={0.09} />
      ))}
    </Svg>
  </View>
);

const AT_THE_SIDES = [
  { top: 190, left: -16, size: 48 },
  { top: 262, left: 10, size: 34 },
  { top: 316, left: -8, size: 40 },
  { top: 18, right: 8, size: 30 },
  { top: 250, right: -14, size: 46 },
  { top: 308, right: 18, size: 36 },
];

export const FallingCoins = () => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    {AT_THE_SIDES.map(({ size, ...place }, i) => (
      <View key={i} style={[styles.coin, place]}>
        <Coin size={widthScale(size)} />
      </View>
    ))}
  </View>
);

const SHOWER = Array.from({ length: 18 }, (_, i) => ({ left: (i * 37) % 92, delay: i / 30 }));

/** Coins that rain over the page for as long as a right answer is marked. */
export function CoinShower() {
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rain = Animated.timing(fall, {
      toValue: 1,
      duration: 3000,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    rain.start();
    return () => rain.stop();
  }, [fall]);
  return (
    <View pointerEvents="none" style={styles.shower}>
      {SHOWER.map(({ left, delay }) => {
        const translateY = fall.interpolate({
          inputRange: [delay, delay + 0.4],
          outputRange: [-40, heightScale(500)],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={left} style={[styles.coin, { left: `${left}%`, transform: [{ translateY }] }]}>
            <Coin size={30} />
          </Animated.View>
        );
      })}
    </View>
  );
}

const CONFETTI = ['#FF577E', '#46DEF4', '#FFCE51', '#25D8DB', '#9727DC', '#F27F21'];

export const Congratulations = () => (
  <View style={styles.congratulations}>
    <Svg width={widthScale(270)} height={100} viewBox="0 0 270 100" style={StyleSheet.absoluteFill}>
      {Array.from({ length: 24 }, (_, i) => (
        <G key={i} x={6 + i * 11} y={(i % 2 ? 6 : 78) + ((i * 7) % 16)}>
          <Rect width={8} height={4} rx={1} rotation={i * 40} fill={CONFETTI[i % CONFETTI.length]} />
        </G>
      ))}
    </Svg>
    <Text style={styles.congratulation}>Congratulations</Text>
  </View>
);

/** A ticket, slightly turned, with room for the prize on its right. */
export const PrizeCard = () => (
  <Svg width={widthScale(350)} height={220} viewBox="0 0 350 220" preserveAspectRatio="none">
    <G rotation={-10} origin="175, 110">
      <Rect x={28} y={48} width={294} height={124} rx={14} fill="#F27F21" />
      <Rect
        x={36}
        y={56}
        width={278}
        height={108}
        rx={10}
        fill="none"
        stroke="#FFD9B5"
        strokeDasharray="6 5"
      />
      <Circle cx={28} cy={110} r={12} fill="#b98be0" />
      <Circle cx={322} cy={110} r={12} fill="#8d5fd3" />
      <Circle cx={84} cy={110} r={30} fill="#FFCE51" />
      <Path d="M84 90l6 12 13 2-9.500 9 2 13-11.500-6-11.500 6 2-13-9.500-9 13-2z" fill="#FFF3D2" />
    </G>
  </Svg>
);

const styles = StyleSheet.create({
  resting: { marginVertical: 20 },
  moon: { position: 'absolute', right: -6, bottom: -6 },
  oops: { height: 45, marginBottom: 20, fontSize: 34, fontFamily: fonts.montserratBold, color: '#F27F21' },
  knob: { width: 45, height: 45, borderRadius: 22.5 },
  hand: { position: 'absolute', top: -40, left: 7.5 },
  glow: { position: 'absolute', top: -28 },
  coin: { position: 'absolute' },
  shower: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: heightScale(500),
    overflow: 'hidden',
  },
  congratulations: {
    width: widthScale(270),
    height: 100,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  congratulation: { fontSize: widthScale(28), fontFamily: fonts.montserratBold, color: '#7a2fb5' },
});
