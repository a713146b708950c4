import { StyleSheet } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { type ButtonProps, PillButton } from './PillButton';

/**
 * A plain pill button. `active` changes its look only: an inactive one still calls `onPress`,
 * so that a form can name the entry that is missing.
 */
export function ZVButton({ buttonType, active = true, backgroundColor, ...rest }: ButtonProps) {
  const look = looks[buttonType === 'wired' ? 'wired' : 'solid'][active ? 'active' : 'inactive'];
  return (
    <PillButton
      {...rest}
      fontType="bold"
      labelColor={look.label}
      feedback={active}
      style={[look.pill, active && !!backgroundColor && { backgroundColor }]}
    />
  );
}

const pills = StyleSheet.create({
  solid: { backgroundColor: colors.activeButton, ...baseStyle.shadow },
  solidInactive: { backgroundColor: colors.inActiveButton, ...baseStyle.shadow },
  wired: { borderWidth: 1, borderColor: colors.activeButtonBorderColor },
  wiredInactive: { borderWidth: 1, borderColor: colors.inActiveButtonBorderColor },
});

const looks = {
  solid: {
    active: { pill: pills.solid, label: colors.activeButtonTextColor },
    inactive: { pill: pills.solidInactive, label: colors.activeButtonTextColor },
  },
  wired: {
    active: { pill: pills.wired, label: colors.primary },
    inactive: { pill: pills.wiredInactive, label: colors.inActiveButtonTextColor },
  },
};
