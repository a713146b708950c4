import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Text } from 'react-native-svg';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';

type Slice = { value: number; color: string; label: string };

const SIZE = 240;
const WIDTH = 54;
const MIDDLE = SIZE / 2;
/** A smaller part of the ring has no room for its label. */
const ROOM = 0.09;

/** A point of the ring; turns go clockwise from the top. */
const at = (turn: number, radius: number) => [
  MIDDLE + radius * Math.sin(2 * Math.PI * turn),
  MIDDLE - radius * Math.cos(2 * Math.PI * turn),
];

function sector(start: number, part: number) {
  // An arc that ends where it begins would be no arc.
  const end = start + Math.min(part, 0.99999);
  const isLarge = part > 0.5 ? 1 : 0;
  const [outer, inner] = [MIDDLE, MIDDLE - WIDTH];
  return (
    `M${at(start, outer)}A${outer} ${outer} 0 ${isLarge} 1 ${at(end, outer)}` +
    `L${at(end, inner)}A${inner} ${inner} 0 ${isLarge} 0 ${at(start, inner)}Z`
  );
}

/** A ring of slices, clockwise from the top, around its children. */
export function DonutChart({ slices, children }: { slices: Slice[]; children: ReactNode }) {
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  const placed = slices.map((slice, index) => {
    const before = slices.slice(0, index).reduce((sum, { value }) => sum + value, 0);
    return { ...slice, start: before / total, part: slice.value / total };
  });
  return (
    <View style={styles.chart}>
      <Svg width={SIZE} height={SIZE}>
        {placed.map(({ color, start, part, label }) => {
          const [x, y] = at(start + part / 2, MIDDLE - WIDTH / 2);
          return (
            <G key={color}>
              <Path d={sector(start, part)} fill={color} />
              {part >= ROOM && (
                <Text
                  x={x}
                  y={y + 4}
                  textAnchor="middle"
                  fontSize={12}
                  fontFamily={fonts.montserratBold}
                  fill={colors.white}
                >
                  {label}
                </Text>
              )}
            </G>
          );
        })}
      </Svg>
      <View style={styles.hole}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: SIZE, height: SIZE, alignSelf: 'center' },
  hole: {
    position: 'absolute',
    inset: WIDTH,
    padding: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
