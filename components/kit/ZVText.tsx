import { StyleSheet, type TextProps } from 'react-native';

import { colors } from '../../config/colors';
import { styleFontSize, styleFontType } from '../../config/fontStyles';
import { Text } from '../../platform/Text';

export type ZVTextProps = TextProps & {
  size?: keyof typeof styleFontSize;
  fontType?: keyof typeof styleFontType;
  color?: string | null;
  /** Draws the text as a badge with an outline in its own colour. */
  isWired?: boolean;
};

/** The app's text. */
export function ZVText({ size, fontType, color, isWired, style, ...rest }: ZVTextProps) {
  const ink = color || colors.textColor;
  return (
    <Text
      {...rest}
      style={[
        styleFontSize[size ?? 'medium'] ?? styleFontSize.medium,
        styleFontType[fontType ?? 'regular'] ?? styleFontType.regular,
        { color: ink },
        isWired && [styles.wired, { borderColor: ink }],
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  wired: {
    borderWidth: 1,
    borderRadius: 100,
    paddingHorizontal: 10,
    paddingVertical: 2,
    textAlign: 'center',
  },
});
