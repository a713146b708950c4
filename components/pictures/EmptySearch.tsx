import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colors } from '../../config/colors';

/** A magnifying glass over an empty list: the search found nothing. */
export const EmptySearch = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 250 250">
    <Circle cx={125} cy={122} r={92} fill="#EEF3FF" />
    <Ellipse cx={125} cy={212} rx={72} ry={7} fill="#DFE5F2" />
    {[62, 102, 142].map((y, i) => (
      <G key={y} opacity={1 - i * 0.25}>
        <Rect
          x={58}
          y={y}
          width={112}
          height={32}
          rx={9}
          fill={colors.white}
          stroke="#D3DFFF"
          strokeWidth={1.5}
        />
        <Circle cx={75} cy={y + 16} r={8} fill="#FFD9AF" />
        <Path
          d={`M91 ${y + 12}h48M91 ${y + 21}h30`}
          stroke="#C9D6F2"
          strokeWidth={4.5}
          strokeLinecap="round"
        />
      </G>
    ))}
    <Path d="M178 168l24 25" stroke={colors.indigo} strokeWidth={14} strokeLinecap="round" />
    <Circle cx={155} cy={142} r={33} fill="#FFFFFFE6" stroke={colors.primary} strokeWidth={8} />
    <Path d="M145 132l20 20M165 132l-20 20" stroke={colors.primary} strokeWidth={5.5} strokeLinecap="round" />
    <Circle cx={206} cy={66} r={5} fill="#FFC98C" />
    <Circle cx={40} cy={88} r={4} fill="#BFD0FF" />
    <Path d="M196 38v12M190 44h12" stroke={colors.accent} strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
