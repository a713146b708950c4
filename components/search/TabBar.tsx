import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { widthScale } from '../../utils/scale';

export type Tab = { id: string | number; title: string };

type Props<Entry extends Tab> = {
  tabData: readonly Entry[];
  onChange: (tab: Entry) => void;
  initialSelectedIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedStyle?: StyleProp<ViewStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  /** A tap on the selected tab counts too: it asks for its content again. */
  reportsEveryTap?: boolean;
};

/** A row of pill-shaped tabs. */
export function TabBar<Entry extends Tab>({
  tabData,
  onChange,
  initialSelectedIndex = 0,
  reportsEveryTap = false,
  ...look
}: Props<Entry>) {
  const [selected, setSelected] = useState(initialSelectedIndex);
  const select = (index: number) => {
    if (index === selected && !reportsEveryTap) return;
    setSelected(index);
    onChange(tabData[index]);
  };
  return (
    <View accessibilityRole="tablist" style={[styles.row, look.containerStyle]}>
      {tabData.map(({ id, title }, i) => (
        <Pressable
          key={id}
          accessibilityRole="tab"
          accessibilityLabel={title}
          aria-selected={i === selected}
          onPress={() => select(i)}
          style={[
            styles.tab,
            i === selected && styles.selected,
            look.textContainerStyle,
            i === selected && look.selectedStyle,
          ]}
        >
          <Text
            numberOfLines={2}
            style={[
              styles.title,
              i === selected && styles.selectedTitle,
              look.textStyle,
              i === selected && look.selectedTextStyle,
            ]}
          >
            {title}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

export default TabBar;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 6,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: colors.primary },
  title: {
    textAlign: 'center',
    fontSize: widthScale(12),
    fontFamily: fonts.montserratSemiBold,
    color: colors.hintColor,
  },
  selectedTitle: { color: colors.white },
});
