import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colors } from '../../config/colors';

/** An open, empty folder: there is nothing to show. */
export const EmptyFolder = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 200 200">
    <Circle cx={100} cy={96} r={78} fill="#FFF3E4" />
    <Ellipse cx={100} cy={168} rx={62} ry={6} fill="#EADFD2" />
    <Path d="M46 66a8 8 0 0 1 8-8h28l10 11h54a8 8 0 0 1 8 8v68H46z" fill={colors.primaryDark} />
    <G transform="rotate(-5 100 90)">
      <Rect
        x={66}
        y={50}
        width={68}
        height={84}
        rx={6}
        fill={colors.white}
        stroke="#DCE4F5"
        strokeWidth={1.5}
      />
      <Path
        d="M76 66h30M76 77h48M76 88h40"
        stroke="#C9D6F2"
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </G>
    <Path d="M36 96a6 6 0 0 1 6-7h116a6 6 0 0 1 6 7l-8 62a8 8 0 0 1-8 7H52a8 8 0 0 1-8-7z" fill="#FFA943" />
    <Path
      d="M84 120v3M116 120v3M86 143q14-11 28 0"
      stroke={colors.white}
      strokeWidth={5}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx={166} cy={48} r={5} fill="#BFD0FF" />
    <Circle cx={32} cy={62} r={4} fill="#FFC98C" />
    <Path d="M150 26v10M145 31h10" stroke={colors.accent} strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);
