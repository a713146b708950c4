import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** Turns while something loads, and says so. */
export const Spinner = (look: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityRole="progressbar" accessibilityLabel="Loading" {...look} />
);
