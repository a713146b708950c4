import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../../config/colors';
import { ModalContainer } from '../ModalContainer';

type Props = {
  show: boolean;
  /** The back button and a tap outside. Without it only the card's own buttons close it. */
  onCancel?: () => void;
  /** Draws a cross in the corner. */
  onCross?: () => void;
  animationIn?: ComponentProps<typeof ModalContainer>['animationIn'];
  animationOut?: ComponentProps<typeof ModalContainer>['animationOut'];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white box in the middle of the screen. */
export const DialogCard = ({ show, onCancel, onCross, style, children, ...motion }: Props) => (
  <ModalContainer
    isVisible={show}
    onBackdropPress={onCancel}
    onBackButtonPress={onCancel}
    style={styles.place}
    {...motion}
  >
    <View style={[styles.card, style]}>
      {onCross && <CloseCross onPress={onCross} style={styles.cross} />}
      {children}
    </View>
  </ModalContainer>
);

type CrossProps = { onPress: () => void; color?: string; style?: StyleProp<ViewStyle> };

export const CloseCross = ({ onPress, color = colors.textColor, style }: CrossProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Close"
    style={[styles.touch, style]}
    onPress={onPress}
  >
    <MaterialIcons name="close" size={24} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', padding: 24 },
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
