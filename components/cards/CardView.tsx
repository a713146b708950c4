import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';

type Props = {
  style?: StyleProp<ViewStyle>;
  boderColor?: string;
  /** Stands in the lower right corner, behind the content. */
  image?: ReactNode;
  shadowBoxStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The raised white card around a summary or an entry of a list. */
export const CardView = ({ style, boderColor = '#D3DFFF', image, shadowBoxStyle, children }: Props) => (
  <View style={style}>
    <View style={[styles.card, { borderColor: boderColor }]}>
      <View pointerEvents="none" style={[styles.corner, shadowBoxStyle]}>
        {image}
      </View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    borderRadius: 20,
    borderWidth: 0.5,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  corner: { position: 'absolute', right: 0, bottom: 0 },
});
