import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { KeyboardRoom } from '../../platform/KeyboardScroll';
import { ModalContainer } from '../ModalContainer';

type Props = {
  show: boolean;
  /** The back button and a tap above the sheet. Without it only what is on the sheet leads on. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white sheet along the bottom of the screen, above the keyboard. */
export function BottomSheet({ show, onClose, style, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalContainer
      isVisible={show}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <KeyboardRoom pointerEvents="box-none" style={styles.place}>
        <View style={[styles.sheet, { paddingBottom: bottom }, style]}>{children}</View>
      </KeyboardRoom>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end' },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: colors.white },
});
