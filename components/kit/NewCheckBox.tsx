import { memo, useState } from 'react';
import { type Insets, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '../../config/colors';
import { Icon } from './Icon';

type Props = {
  value?: boolean;
  onChange?: (checked: boolean) => void;
  height?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  hitSlop?: Insets;
  checkedColor?: string;
  uncheckedColor?: string;
  accessibilityLabel?: string;
};

/** A check box that keeps its own state and follows `value` whenever that changes. */
export const NewCheckBox = memo(function NewCheckBox({ value = false, onChange, ...look }: Props) {
  const { checkedColor = colors.primary, uncheckedColor = colors.hintColor } = look;
  const [given, setGiven] = useState(value);
  const [checked, setChecked] = useState(value);
  if (value !== given) {
    setGiven(value);
    setChecked(value);
  }
  const press = () => {
    setChecked(!checked);
    onChange?.(!checked);
  };
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={look.accessibilityLabel}
      aria-checked={checked}
      hitSlop={look.hitSlop}
      onPress={press}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
    >
      <View
        style={[
          styles.box,
          {
            width: look.width ?? 18,
            height: look.height ?? 18,
            borderColor: checked ? checkedColor : uncheckedColor,
          },
          look.style,
        ]}
      >
        <View style={[styles.inner, look.innerStyle]}>
          {checked && <Icon name="check" size={14} color={checkedColor} />}
        </View>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  /** As large as a finger, though the box is small; it takes no more room than that. */
  touch: { padding: 13, margin: -13 },
  box: { borderWidth: 1 },
  inner: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
