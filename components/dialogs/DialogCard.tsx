import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { KeyboardRoom } from '../../platform/KeyboardScroll';
import { Icon } from '../kit/Icon';
import { ModalContainer } from '../ModalContainer';

type Props = {
  show: boolean;
  /** The back button and a tap outside. Without it only the card's own buttons close it. */
  onCancel?: () => void;
  /** The back button alone, for a card with something to type: a tap beside it must not throw that away. */
  onBack?: () => void;
  /** Draws a cross in the corner. */
  onCross?: () => void;
  animationIn?: ComponentProps<typeof ModalContainer>['animationIn'];
  animationOut?: ComponentProps<typeof ModalContainer>['animationOut'];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white box in the middle of the screen. */
export function DialogCard({
  show,
  onCancel,
  onBack = onCancel,
  onCross,
  style,
  children,
  ...motion
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalContainer isVisible={show} onBackdropPress={onCancel} onBackButtonPress={onBack} {...motion}>
      {/* The margins are its own: the keyboard lies over the navigation bar, and needs no room above it. */}
      <KeyboardRoom pointerEvents="box-none" style={[styles.room, { marginTop: top, marginBottom: bottom }]}>
        <View pointerEvents="box-none" style={styles.place}>
          <View style={[styles.card, style]}>
            {onCross && <CloseCross onPress={onCross} style={styles.cross} />}
            {children}
          </View>
        </View>
      </KeyboardRoom>
    </ModalContainer>
  );
}

type CrossProps = { onPress: () => void; color?: string; style?: StyleProp<ViewStyle> };

export const CloseCross = ({ onPress, color = colors.textColor, style }: CrossProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Close"
    style={[styles.touch, style]}
    onPress={onPress}
  >
    <Icon name="close" size={24} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  room: { flex: 1 },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    width: '100%',
    maxWidth: 360,
    maxHeight: '100%',
    padding: 20,
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  cross: { alignSelf: 'flex-end', marginTop: -12, marginRight: -12 },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
