import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { baseStyle } from '../../config/baseStyle';

type Props = { style?: StyleProp<ViewStyle>; contentPadding?: number; children?: ReactNode };

/** A plain rounded card. */
export const PlainCardView = ({ style, contentPadding, children }: Props) => (
  <View style={style}>
    <View style={[styles.card, { padding: contentPadding || 8 }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { margin: 2, borderRadius: 20, backgroundColor: '#FDFEFF', ...baseStyle.shadow },
});
