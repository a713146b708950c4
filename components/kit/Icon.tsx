import { StyleSheet, type TextProps } from 'react-native';

import { glyphs } from '../../config/glyphs';
import { Text } from '../../platform/Text';

type Props = TextProps & { name: keyof typeof glyphs; size?: number; color?: string };

/** A letter of the icon font, which nobody could read aloud. */
export const Icon = ({ name, size = 24, color, style, ...rest }: Props) => (
  <Text
    selectable={false}
    aria-hidden={!rest.accessibilityLabel}
    {...rest}
    style={[{ fontSize: size, color }, style, styles.face]}
  >
    {String.fromCodePoint(glyphs[name])}
  </Text>
);

const styles = StyleSheet.create({
  face: { fontFamily: 'MaterialIcons', fontWeight: 'normal', fontStyle: 'normal' },
});
