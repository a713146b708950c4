import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colors } from '../../config/colors';

export type Look = {
  skin: string;
  shade: string;
  hair: string;
  shirt: string;
  longHair?: boolean;
  glasses?: boolean;
  moustache?: boolean;
};

const ink = '#3b2a20';

/** Head and shoulders in a square of 100. */
export const Bust = ({ skin, shade, hair, shirt, longHair, glasses, moustache }: Look) => (
  <G>
    {longHair && <Path d="M30 74C24 58 26 17 50 16 74 17 76 58 70 74 62 80 38 80 30 74Z" fill={hair} />}
    <Path d="M6 104C6 82 20 74 37 70H63C80 74 94 82 94 104Z" fill={shirt} />
    <Path d="M42 54H58V69Q58 78 50 80 42 78 42 69Z" fill={shade} />
    <Path d="M36 70 42 67 50 79 58 67 64 70 55 86 50 80 45 86Z" fill={colors.white} />
    <Circle cx={33.5} cy={42} r={3.6} fill={shade} />
    <Circle cx={66.5} cy={42} r={3.6} fill={shade} />
    <Path
      d="M33.5 36C33.5 24 40 19 50 19 60 19 66.5 24 66.5 36V44C66.5 55 59 62 50 62 41 62 33.5 55 33.5 44Z"
      fill={skin}
    />
    {longHair ? (
      <Path d="M31 42C29 22 39 14 50 14 61 14 71 22 69 42 66 34 60 28 50 23 40 28 34 34 31 42Z" fill={hair} />
    ) : (
      <Path
        d="M32 38C28 22 38 12 52 13 66 13 72 24 68 38 66 33 65 30 62 28 52 31 44 29 39 26 35 29 34 33 32 38Z"
        fill={hair}
      />
    )}
    <G fill={ink}>
      <Ellipse cx={42.8} cy={41.5} rx={1.7} ry={2.1} />
      <Ellipse cx={57.2} cy={41.5} rx={1.7} ry={2.1} />
    </G>
    <G fill="none" stroke={ink} strokeWidth={1.4} strokeLinecap="round">
      <Path d="M39.5 36.2Q42.8 34.4 46 36M54 36Q57.2 34.4 60.5 36.2" />
      {glasses && (
        <>
          <Circle cx={42.8} cy={41.6} r={5} />
          <Circle cx={57.2} cy={41.6} r={5} />
          <Path d="M47.8 41Q50 40 52.2 41" />
        </>
      )}
    </G>
    <Path
      d="M50 43.5Q48.2 47.6 50.6 47.8"
      fill="none"
      stroke={shade}
      strokeWidth={1.5}
      strokeLinecap="round"
    />
    <Path
      d="M43.5 51Q50 53 56.5 51 55 57.4 50 57.4 45 57.4 43.5 51Z"
      fill={colors.white}
      stroke={ink}
      strokeWidth={0.9}
      strokeLinejoin="round"
    />
    {moustache && (
      <Path
        d="M42 51.4C44 47.6 48 48 50 49.4 52 48 56 47.6 58 51.4 54 52.4 52 51.2 50 51.2 48 51.2 46 52.4 42 51.4Z"
        fill={hair}
      />
    )}
    {longHair && <Circle cx={50} cy={32} r={1.3} fill="#d2382f" />}
  </G>
);

export const PORTRAITS: Look[] = [
  { skin: '#d9a06f', shade: '#c1875a', hair: '#2b2422', shirt: colors.indigo, moustache: true },
  { skin: '#e3b088', shade: '#cb946c', hair: '#31231f', shirt: '#c2476b', longHair: true },
  { skin: '#c68a5b', shade: '#ab7247', hair: '#5b5654', shirt: colors.skyBlue, glasses: true },
  {
    skin: '#d7a173',
    shade: '#be885c',
    hair: '#241c1b',
    shirt: colors.primaryDark,
    longHair: true,
    glasses: true,
  },
];

type Props = { look: Look; size: number; background?: string; style?: StyleProp<ViewStyle> };

export const Portrait = ({ look, size, background = '#eaf4fd', style }: Props) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 100 100"
    style={[{ borderRadius: size / 2, overflow: 'hidden' }, style]}
  >
    <Rect width={100} height={100} fill={background} />
    <Bust {...look} />
  </Svg>
);
