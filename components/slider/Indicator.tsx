import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export type DotStyle = {
  /** Added to every dot. */
  indicatorStyle?: StyleProp<ViewStyle>;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  indicatorActiveColor?: string;
  indicatorInActiveColor?: string;
  indicatorActiveWidth?: number;
};
type Props = DotStyle & { itemCount: number; currentIndex: number };

/** A row of dots, one a page, that shows which page is open. */
export const Indicator = ({
  itemCount,
  currentIndex,
  indicatorStyle,
  indicatorContainerStyle,
  indicatorActiveColor = '#3498db',
  indicatorInActiveColor = '#bdc3c7',
  indicatorActiveWidth = 6,
}: Props) => (
  <View
    accessibilityRole="image"
    accessibilityLabel={`Page ${currentIndex + 1} of ${itemCount}`}
    style={[styles.row, indicatorContainerStyle]}
  >
    {Array.from({ length: itemCount }, (_, index) => (
      <View
        key={index}
        style={[
          styles.dot,
          indicatorStyle,
          index === currentIndex
            ? { backgroundColor: indicatorActiveColor, width: indicatorActiveWidth }
            : { backgroundColor: indicatorInActiveColor },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 5 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
