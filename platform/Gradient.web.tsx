import { View } from 'react-native';

import type { GradientProps } from './Gradient';

/** The library's own draws itself again whenever its size changes, even when another screen covers it. */
export const Gradient = ({ colors, to = 'bottom', style, ...rest }: GradientProps) => (
  <View
    {...rest}
    style={[style, { backgroundImage: `linear-gradient(to ${to},${colors.join()})` } as object]}
  />
);
