import { useId } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { colors } from '../../config/colors';

/** A small flag with the word "NEW", drawn so that it needs no font. */
export function NewMarker({ style }: { style?: StyleProp<ViewStyle> }) {
  // A browser looks a gradient up in the whole page, and finds none in a screen that is hidden.
  const id = useId();
  return (
    <Svg width={50} height={20} viewBox="0 0 50 20" style={style} accessibilityLabel="New">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#FF6B6B" />
          <Stop offset="1" stopColor="#E5383B" />
        </LinearGradient>
      </Defs>
      <Path d="M8 2H50L45.5 10 50 18H8A8 8 0 0 1 8 2Z" fill={`url(#${id})`} />
      <Path
        d="M10 14V6.5L15.5 14V6.5M24 6.5H19V14H24M19 10.2H23M27 6.5 29.4 14 32 7.5 34.6 14 37 6.5"
        fill="none"
        stroke={colors.white}
        strokeWidth={1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
