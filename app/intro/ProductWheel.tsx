import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { Icon } from '../../components/kit/Icon';
import type { IconName } from '../../components/pictures/IconDisc';
import { LogoMark } from '../../components/pictures/Logo';
import { colors } from '../../config/colors';

const products: { icon: IconName; color: string }[] = [
  { icon: 'directions-car', color: colors.primary },
  { icon: 'favorite', color: '#e8505b' },
  { icon: 'two-wheeler', color: colors.indigo },
  { icon: 'beach-access', color: colors.skyBlue },
  { icon: 'local-shipping', color: colors.accent },
  { icon: 'credit-card', color: '#8a63d2' },
  { icon: 'home', color: colors.adviserStatus },
  { icon: 'account-balance', color: colors.inspectionBlue },
];

const RADIUS = 92;
const WIDTH = 72;
/** A point of the wheel; turns go clockwise from the top. */
const at = (turn: number, radius = RADIUS) => [
  147.5 + radius * Math.sin(2 * Math.PI * turn),
  147.5 - radius * Math.cos(2 * Math.PI * turn),
];

/** What stands still behind the wheel: its rim and its hub. */
export const WheelBackground = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 295 295">
    <Circle cx={147.5} cy={147.5} r={147.5} fill="#eaf4fd" />
    <Circle cx={147.5} cy={147.5} r={134} fill={colors.white} />
    {Array.from({ length: 24 }, (_, i) => {
      const [x, y] = at(i / 24, 140.7);
      return <Circle key={i} cx={x} cy={y} r={2.6} fill={i % 2 ? '#8ab7ee' : colors.primary} />;
    })}
    <G transform="translate(111 101) scale(1.46)">
      <LogoMark />
    </G>
  </Svg>
);

/** The ring of products that turns in front of the background. */
export const ProductWheel = ({ size }: { size: number }) => (
  <View style={{ width: size, height: size }}>
    <Svg width={size} height={size} viewBox="0 0 295 295">
      {products.map(({ icon, color }, i) => (
        <Path
          key={icon}
          d={`M${at((i - 0.48) / 8)}A${RADIUS} ${RADIUS} 0 0 1 ${at((i + 0.48) / 8)}`}
          fill="none"
          stroke={color}
          strokeWidth={WIDTH}
        />
      ))}
    </Svg>
    {products.map(({ icon }, i) => {
      const [x, y] = at(i / 8, RADIUS + 4);
      return (
        <View
          key={icon}
          style={[
            styles.icon,
            {
              left: (x / 295) * size - 18,
              top: (y / 295) * size - 18,
              transform: [{ rotate: `${i * 45}deg` }],
            },
          ]}
        >
          <Icon name={icon} size={36} color={colors.white} />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ icon: { position: 'absolute', width: 36, height: 36 } });
