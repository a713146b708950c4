import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { nativeDriver } from '../utils/platform';
import { browserFrame } from '../utils/scale';
import { Layer, TapShield } from './Layers';

type Props = {
  isVisible: boolean;
  /** A tap outside the content. Without it, such a tap does nothing. */
  onBackdropPress?: () => void;
  /** The phone's back button. Without it, the button does nothing. */
  onBackButtonPress?: () => void;
  /** Half-transparent black unless told otherwise. */
  backdropColor?: string;
  backdropOpacity?: number;
  animationIn?: 'fadeIn' | 'slideInUp';
  animationOut?: 'fadeOut' | 'slideOutDown';
  /** Places the content on the screen; it stands in the middle otherwise. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lets something come and go softly: `shown` runs to 1 and back to 0, and then it is open no more. */
export function useSoftly(isVisible: boolean) {
  const [shown] = useState(() => new Animated.Value(0));
  const [isOpen, setOpen] = useState(isVisible);
  if (isVisible && !isOpen) setOpen(true);
  useEffect(() => {
    const change = Animated.timing(shown, {
      toValue: isVisible ? 1 : 0,
      duration: 200,
      useNativeDriver: nativeDriver,
    });
    change.start(({ finished }) => finished && !isVisible && setOpen(false));
    return () => change.stop();
  }, [isVisible, shown]);
  return { isOpen, shown };
}

export const slideFrom = (shown: Animated.Value, distance: number) =>
  shown.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });

/** The frame of every dialog: it covers the screen, comes and goes softly, and takes no tap while it goes. */
export function ModalContainer({
  isVisible,
  onBackdropPress,
  onBackButtonPress,
  backdropColor = '#00000080',
  backdropOpacity = 1,
  animationIn = 'fadeIn',
  animationOut = 'fadeOut',
  style,
  children,
}: Props) {
  const { isOpen, shown } = useSoftly(isVisible);
  const { height } = useWindowDimensions();
  const animation = isVisible ? animationIn : animationOut;
  const slide = { transform: [{ translateY: slideFrom(shown, height) }] };
  const motion = {
    fadeIn: { opacity: shown },
    fadeOut: { opacity: shown },
    slideInUp: slide,
    slideOutDown: slide,
  }[animation];

  const opacity = shown.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] });

  if (!isOpen) return null;
  return (
    <Layer onBack={isVisible ? onBackButtonPress : undefined}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity }]}>
        {/* No button, so that in a browser the content gets the focus. */}
        <View
          testID="backdrop"
          style={styles.fill}
          onStartShouldSetResponder={() => isVisible}
          onResponderRelease={onBackdropPress}
        />
      </Animated.View>
      <Animated.View
        pointerEvents={isVisible ? 'box-none' : 'none'}
        style={[styles.fill, browserFrame, styles.content, style, motion]}
      >
        {children}
      </Animated.View>
      {/* In a browser a "box-none" inside lets taps through again. */}
      {!isVisible && <TapShield />}
    </Layer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { justifyContent: 'center' } });
