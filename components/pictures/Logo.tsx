import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '../../config/colors';

/** The shield with the brand's letter, in a square of 60. */
export const LogoMark = () => (
  <>
    <Path
      d="M25 6.5 43 12.5V30C43 41 35.5 48.5 25 53.5 14.5 48.5 7 41 7 30V12.5Z"
      fill={colors.primary}
      stroke={colors.primary}
      strokeWidth={5}
      strokeLinejoin="round"
    />
    <Path d="M25 4 44.3 10.4Q45.5 10.9 45.5 12.5V30C45.5 42.2 37.2 50.6 25 56Z" fill={colors.primaryDark} />
    <Path
      d="M16.5 20.5H33.5L16.5 38.5H33.5"
      fill="none"
      stroke={colors.white}
      strokeWidth={5.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
);

// The name's letters are drawn, so that they look the same before the fonts are loaded.
const NAME =
  'M80 43H57.4V39.1L73.4 19.8 74.2 22H57.7V17.1H79.5V21L63.5 40.3 62.8 38.1H80ZM92.6 43.3Q89.4 43.3 87 42 84.5 40.6 83.1 38.3 81.6 36 81.6 33 81.6 30.1 83.1 27.7 84.5 25.4 87 24.1 89.4 22.8 92.6 22.8 95.7 22.8 98.2 24.1 100.7 25.4 102.1 27.7 103.5 30 103.5 33 103.5 36 102.1 38.3 100.7 40.6 98.2 42 95.7 43.3 92.6 43.3M92.6 38.6Q94 38.6 95.2 37.9 96.3 37.2 97 36 97.7 34.7 97.7 33 97.7 31.3 97 30.1 96.3 28.9 95.2 28.2 94 27.5 92.6 27.5 91.1 27.5 90 28.2 88.9 28.9 88.2 30.1 87.5 31.3 87.5 33 87.5 34.7 88.2 36 88.9 37.2 90 37.9 91.1 38.6 92.6 38.6M118.3 43H112.4L104 23.1H110L116.9 40.2H114L121.2 23.1H126.7ZM134.5 43H128.7V23.1H134.5ZM145.3 43H139.5V23.1H145V28.5L144 26.9Q145 24.9 146.9 23.9 148.8 22.8 151.3 22.8 154 22.8 156.1 24.2 158.1 25.6 158.8 28.4L156.8 27.9Q157.7 25.5 160 24.2 162.2 22.8 165 22.8 167.4 22.8 169.2 23.7 171 24.7 172.1 26.6 173.1 28.6 173.1 31.6V43H167.4V32.5Q167.4 30.1 166.4 28.9 165.4 27.8 163.6 27.8 162.3 27.8 161.3 28.4 160.3 28.9 159.7 30.1 159.2 31.2 159.2 33V43H153.4V32.5Q153.4 30.1 152.4 28.9 151.5 27.8 149.6 27.8 148.4 27.8 147.4 28.4 146.4 28.9 145.8 30.1 145.3 31.2 145.3 33ZM187.4 43.3Q184.2 43.3 181.8 42 179.3 40.6 177.9 38.3 176.5 36 176.5 33 176.5 30.1 177.9 27.7 179.3 25.4 181.8 24.1 184.2 22.8 187.4 22.8 190.6 22.8 193 24.1 195.5 25.4 196.9 27.7 198.3 30 198.3 33 198.3 36 196.9 38.3 195.5 40.6 193 42 190.6 43.3 187.4 43.3M187.4 38.6Q188.9 38.6 190 37.9 191.2 37.2 191.8 36 192.5 34.7 192.5 33 192.5 31.3 191.8 30.1 191.2 28.9 190 28.2 188.9 27.5 187.4 27.5 186 27.5 184.8 28.2 183.7 28.9 183 30.1 182.3 31.3 182.3 33 182.3 34.7 183 36 183.7 37.2 184.8 37.9 186 38.6 187.4 38.6';

type Props = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

/** The app's logo with the brand name. It keeps its shape in any box. */
export const Logo = ({ width = 200, height = 60, style }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 200 60" style={style} accessibilityLabel="Zovimo">
    <LogoMark />
    <Path d={NAME} fill={colors.indigo} />
    <Circle cx={131.6} cy={16.9} r={3.5} fill={colors.primary} />
  </Svg>
);
