import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

import { colors } from '../../config/colors';

/** A rocket that has just left: something new is on its way. */
export const Rocket = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 250 250" accessibilityLabel="Coming soon">
    <Circle cx={125} cy={120} r={96} fill="#EEF3FF" />
    <G transform="rotate(35 125 120)">
      <Path d="M110 172q15 52 30 0z" fill="#FFC04D" />
      <Path d="M117 172q8 28 16 0z" fill={colors.white} />
      <Path d="M98 128 76 158v22l28-16zM152 128l22 30v22l-28-16z" fill={colors.indigo} />
      <Path
        d="M125 40c26 24 34 62 24 132h-48c-10-70-2-108 24-132z"
        fill={colors.white}
        stroke="#D3DFFF"
        strokeWidth={2}
      />
      <Path d="M125 40c12 11 20 25 24.5 43h-49c4.5-18 12.500-32 24.5-43z" fill={colors.primary} />
      <Circle cx={125} cy={108} r={14} fill="#BFD0FF" stroke={colors.indigo} strokeWidth={5} />
      <Path d="M101 172h48l-5 10h-38z" fill={colors.primaryDark} />
    </G>
    <Ellipse cx={66} cy={206} rx={26} ry={13} fill={colors.white} />
    <Ellipse cx={96} cy={212} rx={32} ry={14} fill="#F7F9FF" />
    <Circle cx={58} cy={70} r={5} fill="#FFC98C" />
    <Circle cx={200} cy={168} r={4} fill={colors.accent} />
    <Path
      d="M190 62v12M184 68h12M184 200v10M179 205h10"
      stroke={colors.accent}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </Svg>
);
