import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Modal, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { nativeDriver } from '../../utils/platform';
import { windowHight } from '../../utils/scale';

export type ModalContainerProps = {
  isVisible: boolean;
  /** A tap beside the content. */
  onBackdropPress?: () => void;
  /** The phone's back button, or Escape in a browser. */
  onBackButtonPress?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  animationIn?: 'fadeIn' | 'slideInUp';
  animationOut?: 'fadeOut' | 'slideOutDown';
  /** Called when the modal has left the screen. */
  onModalHide?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactElement;
};

const DURATION = 250;

/** The wrapper of the app's dialogs: dims the screen and fades its content in and out. */
export function ModalContainer(props: ModalContainerProps) {
  const { isVisible, onBackdropPress, onBackButtonPress, onModalHide, style, children } = props;
  const { backdropColor = 'black', backdropOpacity = 0.7 } = props;
  const { animationIn = 'fadeIn', animationOut = 'fadeOut' } = props;
  const [shown, setShown] = useState(isVisible);
  const [progress] = useState(() => new Animated.Value(0));
  // The content has to be there before it can fade in, and stays until it has faded out.
  if (isVisible && !shown) setShown(true);

  useEffect(() => {
    if (!shown) return;
    const animation = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: DURATION,
      useNativeDriver: nativeDriver,
    });
    animation.start(({ finished }) => {
      if (!finished || isVisible) return;
      setShown(false);
      onModalHide?.();
    });
    return () => animation.stop();
    // A new callback must not start the animation again.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isVisible, shown, progress]);

  if (!shown) return null;
  const slides = isVisible ? animationIn === 'slideInUp' : animationOut === 'slideOutDown';
  const move = progress.interpolate({ inputRange: [0, 1], outputRange: [windowHight, 0] });
  return (
    <Modal transparent statusBarTranslucent visible onRequestClose={() => onBackButtonPress?.()}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundColor: backdropColor,
            opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] }),
          },
        ]}
      />
      <Pressable
        accessible={false}
        importantForAccessibility="no"
        testID="backdrop"
        onPress={isVisible ? onBackdropPress : undefined}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        // A second tap on a closing dialog must not press its button again.
        pointerEvents={isVisible ? 'box-none' : 'none'}
        style={[
          styles.content,
          style,
          slides ? { transform: [{ translateY: move }] } : { opacity: progress },
        ]}
      >
        {children}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center', margin: 0 } });
