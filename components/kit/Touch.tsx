import { type ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

import { isIOS } from '../../utils/platform';

type Props = Pick<PressableProps, 'accessibilityLabel'> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  rippleColor?: string;
  borderlessRipple?: boolean;
  children?: ReactNode;
};

/** Makes its content pressable, with the feedback that the phone's own apps give. */
export const Touch = ({
  onPress,
  style,
  rippleColor = '#ffffffcc',
  borderlessRipple = false,
  ...rest
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={rest.accessibilityLabel}
    android_ripple={{ color: rippleColor, borderless: borderlessRipple, foreground: true }}
    onPress={() => onPress?.()}
    style={({ pressed }) => isIOS && pressed && { opacity: 0.8 }}
  >
    <View style={style}>{rest.children}</View>
  </Pressable>
);
