import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '../../config/colors';

/** A present with coins around it. */
export const GiftBox = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 200 200">
    <Circle cx={100} cy={100} r={88} fill="#FFF3E4" />
    {[
      [38, 66, 13],
      [164, 58, 16],
      [30, 132, 9],
      [172, 126, 11],
    ].map(([x, y, r]) => (
      <G key={x}>
        <Circle cx={x} cy={y} r={r} fill="#F3B24E" />
        <Circle cx={x} cy={y} r={r * 0.68} fill="#FFD58A" />
      </G>
    ))}
    <Path
      d="M100 70C80 70 62 62 66 48s28-8 34 22c6-30 30-36 34-22s-14 22-34 22z"
      fill="none"
      stroke={colors.primaryDark}
      strokeWidth={8}
      strokeLinejoin="round"
    />
    <Rect x={56} y={92} width={88} height={62} rx={6} fill={colors.primary} />
    <Rect x={48} y={70} width={104} height={26} rx={6} fill="#FFA03A" />
    <Rect x={90} y={70} width={20} height={84} fill="#FFF6EC" />
    <Path d="M100 18l4 9 9 4-9 4-4 9-4-9-9-4 9-4z" fill="#F3B24E" />
  </Svg>
);
