import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '../kit/Icon';

export type IconName = ComponentProps<typeof Icon>['name'];
type Props = {
  icon: IconName;
  size: number;
  color: string;
  background: string;
  style?: StyleProp<ViewStyle>;
};

/** An icon on a disc, as it stands in the app's drawings. */
export const IconDisc = ({ icon, size, color, background, style }: Props) => (
  <View
    style={[
      {
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: background,
        alignItems: 'center',
        justifyContent: 'center',
      },
      style,
    ]}
  >
    <Icon name={icon} size={Math.round(size * 0.56)} color={color} />
  </View>
);
