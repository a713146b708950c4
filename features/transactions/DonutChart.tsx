import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Text } from 'react-native-svg';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { ringPoint, sector } from '../../utils/ring';

type Slice = { value: number; color: string; label: string };

const SIZE = 240;
const WIDTH = 54;
const MIDDLE = SIZE / 2;
const RADII = { outer: MIDDLE, inner: MIDDLE - WIDTH };
/** A smaller part of the ring has no room for its label. */
const ROOM = 0.09;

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
          const [x, y] = ringPoint(MIDDLE, MIDDLE - WIDTH / 2, start + part / 2);
          return (
            <G key={color}>
              <Path d={sector(MIDDLE, RADII, start, part)} fill={color} />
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
