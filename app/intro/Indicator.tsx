import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '../../config/colors';

type Props = {
  selectedIndex: number;
  pageCount: number;
  dotStyle?: StyleProp<ViewStyle>;
  selectedDotStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Page dots at the foot of their container. */
export function Indicator({ selectedIndex, pageCount, dotStyle, selectedDotStyle, style }: Props) {
  if (pageCount <= 1) return null;
  return (
    <View pointerEvents="none" style={[styles.row, style]}>
      {Array.from({ length: pageCount }, (_, index) => (
        <View
          key={index}
          style={[styles.dot, index === selectedIndex ? [styles.selected, selectedDotStyle] : dotStyle]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 10,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 6, height: 6, borderRadius: 3, margin: 3, backgroundColor: '#BBBBBB' },
  selected: { backgroundColor: colors.white },
});
