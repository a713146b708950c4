import { StyleSheet, View } from 'react-native';
import type { ToastConfig } from 'react-native-toast-message';

import { baseStyle } from '../config/baseStyle';
import { colors } from '../config/colors';
import { Icon } from './kit/Icon';
import { ZVText } from './kit/ZVText';

type Props = { icon: 'check-circle' | 'error'; color: string; text?: string; isVisible: boolean };

const ToastBox = ({ icon, color, text, isVisible }: Props) =>
  // The host always draws a box, even before the first message; the icon would fetch its font at the start.
  text ? (
    // Gone, it waits above the screen's edge for the next message.
    <View
      aria-hidden={!isVisible}
      accessibilityRole="alert"
      style={[styles.box, baseStyle.shadow, { borderColor: color }]}
    >
      <Icon name={icon} size={24} color={color} />
      <ZVText fontType="medium" style={styles.text}>
        {text}
      </ZVText>
    </View>
  ) : null;

/** How the app's short messages look. */
export const toastConfig: ToastConfig = {
  success: ({ text1, isVisible }) => (
    <ToastBox icon="check-circle" color="#48AD62" text={text1} isVisible={isVisible} />
  ),
  error: ({ text1, isVisible }) => (
    <ToastBox icon="error" color="#F64141" text={text1} isVisible={isVisible} />
  ),
};

const styles = StyleSheet.create({
  box: {
    maxWidth: '92%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1 },
});
