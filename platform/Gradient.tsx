import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

export type GradientProps = ViewProps & {
  colors: readonly [string, string, ...string[]];
  /** Where the last colour lies. */
  to?: keyof typeof ends;
};

const ends = { bottom: { x: 0, y: 1 }, right: { x: 1, y: 0 }, 'bottom right': { x: 1, y: 1 } };

export const Gradient = ({ to = 'bottom', ...rest }: GradientProps) => (
  <LinearGradient start={{ x: 0, y: 0 }} end={ends[to]} {...rest} />
);
