import { StyleSheet } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { Gradient } from '../../platform/Gradient';
import { type ButtonProps, PillButton } from './PillButton';

export type ZVTouchButtonProps = ButtonProps & {
  /** With "wired": filled in light blue. */
  buttonBackground?: boolean;
  /** The colours from top to bottom while the button is active. */
  gradient?: readonly [top: string, bottom: string];
  marginHorizontal?: number;
};

const ORANGE = ['#FFB171', '#F27F21'] as const;

/** The gradient pill button. Unlike `ZVButton`, an inactive one takes no press. */
export function ZVTouchButton({
  buttonType,
  active = true,
  backgroundColor,
  buttonBackground = false,
  gradient = ORANGE,
  ...rest
}: ZVTouchButtonProps) {
  const fill = active && !!backgroundColor && { backgroundColor };
  if (buttonType === 'wired') {
    const look = wiredLook(active, buttonBackground);
    return (
      <PillButton
        {...rest}
        fontType="medium"
        labelColor={look.label}
        feedback={active}
        pressable={active}
        style={[look.pill, fill]}
      />
    );
  }
  return (
    <PillButton
      {...rest}
      fontType="bold"
      labelColor={colors.activeButtonTextColor}
      feedback={active}
      pressable={active}
      style={[active ? styles.solid : styles.solidInactive, fill]}
      background={<Gradient colors={active ? gradient : ['#C2C2C2', '#949494']} style={styles.gradient} />}
    />
  );
}

function wiredLook(active: boolean, filled: boolean) {
  if (filled && active) return { pill: styles.lightBlue, label: '#0066AF' };
  return {
    pill: filled ? styles.greyOutline : styles.outline,
    label: active ? colors.primary : colors.inActiveButtonTextColor,
  };
}

const styles = StyleSheet.create({
  // A fill of its own: Android casts no shadow from a view without one.
  solid: { backgroundColor: '#F27F21', ...baseStyle.shadow },
  solidInactive: { backgroundColor: '#949494', ...baseStyle.shadow },
  gradient: { ...StyleSheet.absoluteFill, borderRadius: 47 / 2 },
  outline: { backgroundColor: colors.white, borderWidth: 1, borderColor: '#FF943D' },
  greyOutline: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.inActiveButtonBorderColor,
  },
  lightBlue: { backgroundColor: '#DFF2FE' },
});
