import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { colors } from '../../config/colors';
import { ZVText } from './ZVText';

type GroupProps<Value> = {
  data: readonly { label: string; value: Value }[];
  selected?: Value;
  onPress?: (value: Value) => void;
  isHorizontal?: boolean;
  /** Only shows which choice holds. */
  disabled?: boolean;
};

/** Choices of which one holds. */
export const ZVRadioGroup = <Value extends string | number>(props: GroupProps<Value>) => (
  <View accessibilityRole="radiogroup" style={[styles.group, props.isHorizontal && styles.row]}>
    {props.data.map(({ label, value }) => (
      <Pressable
        key={value}
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={value === props.selected}
        disabled={props.disabled}
        onPress={() => props.onPress?.(value)}
        style={styles.entry}
      >
        <View style={styles.circle}>{value === props.selected && <View style={styles.dot} />}</View>
        <ZVText style={styles.label}>{label}</ZVText>
      </Pressable>
    ))}
  </View>
);

type ButtonProps = { checked: boolean; onPress?: (checked: boolean) => void; accessibilityLabel?: string };

/** A single radio circle. */
export const ZVRadioButton = ({ checked, onPress, accessibilityLabel }: ButtonProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={accessibilityLabel}
    aria-checked={checked}
    hitSlop={13}
    onPress={() => onPress?.(!checked)}
    style={styles.button}
  >
    {checked && (
      <Svg width={20} height={20} viewBox="0 0 20 20">
        <Circle cx={10} cy={10} r={5.5} fill={colors.primary} />
      </Svg>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  // More than between a circle and its word, which else could belong to either side.
  group: { columnGap: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 10 },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: '#2f86d5',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 13, height: 13, borderRadius: 6.5, backgroundColor: '#2f86d5' },
  label: { flexShrink: 1 },
  button: {
    width: 19,
    height: 19,
    borderRadius: 9.5,
    borderWidth: 1,
    borderColor: '#9C9C9C',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
