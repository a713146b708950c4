import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { sector } from '../../../utils/ring';

type Props = {
  title: string;
  text: string;
  ground: readonly [string, string];
  height: number;
  drawing: ReactNode;
  onPress: () => void;
};

/** A large picture that leads to a game, a video or the shop. */
export const Poster = ({ title, text, ground, height, drawing, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.poster, { height }, pressed && styles.pressed]}
  >
    <Gradient colors={ground} to="bottom right" style={[styles.ground, height < 200 && styles.wide]}>
      <View style={height < 200 && styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      {drawing}
    </Gradient>
  </Pressable>
);

const SLICES = ['#D9C4FD', '#FBE7C4', '#BFEBDD', '#FFB171', '#A9E4FF', '#FDCAA1', '#D6F7D6', '#FFE08A'];

export const WheelPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100">
    <Circle cx={50} cy={50} r={49} fill="#E5A629" />
    {SLICES.map((color, i) => (
      <Path
        key={color}
        transform="translate(5 5)"
        d={sector(45, { outer: 45, inner: 0.01 }, i / SLICES.length, 1 / SLICES.length)}
        fill={color}
      />
    ))}
    <Path d="M50 22l7 24H43z" fill="#F27F21" />
    <Circle cx={50} cy={50} r={9} fill="#FFCE51" stroke="#F27F21" strokeWidth={3} />
  </Svg>
);

const styles = StyleSheet.create({
  poster: { marginTop: 15, marginHorizontal: 20, borderRadius: 20, overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: 16 },
  wide: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
  title: { fontSize: 20, textAlign: 'center', fontFamily: fonts.montserratBold, color: colors.white },
  text: {
    marginTop: 4,
    fontSize: 13,
    textAlign: 'center',
    fontFamily: fonts.montserratMedium,
    color: colors.white,
  },
});
