import { type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Spinner } from '../../platform/Spinner';
import { Layer } from '../Layers';
import { Icon } from './Icon';
import { type GlyphName } from './ZVImage';
import { type ZVTextProps, ZVText } from './ZVText';

export type ButtonProps = {
  /** The label. */
  value: string;
  onPress?: () => void;
  buttonType?: 'solid' | 'wired' | '';
  active?: boolean;
  /** Replaces the fill while the button is active. */
  backgroundColor?: string;
  /** "inline" keeps the width of the label instead of filling the row. */
  buttonSize?: 'inline';
  /** What the press began still runs. Until it has ended the partner can neither change nor leave anything. */
  isLoading?: boolean;
  /** Before the label. */
  leftIcon?: GlyphName;
  /** Behind the label. */
  rightIcon?: GlyphName;
};

type PillButtonProps = Omit<ButtonProps, 'buttonType' | 'active' | 'backgroundColor'> & {
  labelColor: string;
  fontType: ZVTextProps['fontType'];
  /** Whether a press dims the button. */
  feedback: boolean;
  pressable?: boolean;
  marginHorizontal?: number;
  style: StyleProp<ViewStyle>;
  /** Drawn under the label. */
  background?: ReactNode;
};

/** What both push buttons share: the pill, its label or spinner, and the rule that a busy button takes no press. */
export function PillButton(props: PillButtonProps) {
  const { value, onPress, buttonSize, isLoading = false, labelColor, fontType, feedback } = props;
  const { pressable = true, marginHorizontal = 15, style, background, leftIcon, rightIcon } = props;
  const blocked = isLoading || !pressable;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value}
        aria-busy={isLoading}
        disabled={blocked}
        onPress={() => onPress?.()}
        style={({ pressed }) => [
          styles.pill,
          buttonSize !== 'inline' && styles.fill,
          { marginHorizontal },
          style,
          pressed && feedback && styles.pressed,
        ]}
      >
        {background}
        {leftIcon && !isLoading && <Icon name={leftIcon} size={20} color={labelColor} />}
        {isLoading ? (
          <Spinner size="large" color={labelColor} />
        ) : (
          <ZVText fontType={fontType} color={labelColor} numberOfLines={2} style={styles.label}>
            {value}
          </ZVText>
        )}
        {rightIcon && !isLoading && <Icon name={rightIcon} size={20} color={labelColor} />}
      </Pressable>
      {/* What he typed meanwhile would not be sent, and be lost with the form. */}
      {isLoading && (
        <Layer isBusy>
          <View accessibilityRole="progressbar" accessibilityLabel="Loading" />
        </Layer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  pill: {
    height: 47,
    borderRadius: 47 / 2,
    marginVertical: 4,
    paddingHorizontal: 16,
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Not `flex: 1`: its basis of 0 leaves a phone's button no room where the row is as wide as what is in it.
  fill: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 12 },
  label: { flexShrink: 1, textAlign: 'center' },
  pressed: { opacity: 0.8 },
});
