import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { Icon } from './Icon';

type Props = {
  checked: boolean;
  onChange?: (checked: boolean) => void;
  accessibilityLabel?: string;
};

const box = (color: string) =>
  function Box({ checked, onChange, accessibilityLabel }: Props) {
    return (
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={accessibilityLabel}
        aria-checked={checked}
        onPress={() => onChange?.(!checked)}
        style={styles.touch}
      >
        <View style={[styles.box, { borderColor: color }]}>
          {checked && <Icon name="check" size={15} color={color} />}
        </View>
      </Pressable>
    );
  };

/** A check box whose state its owner keeps. */
export const ZVCheckBox = box(colors.primary);
export const ZVGreenBox = box(colors.skyBlue);

const styles = StyleSheet.create({
  /** As large as a finger, though the box is small; it takes no more room than that. */
  touch: { padding: 12, margin: -12 },
  box: {
    width: 20,
    height: 20,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
