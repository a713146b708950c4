import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { text } from '../../utils/strings';
import { ZVText } from '../kit/ZVText';

type Props<Item> = { item: Item; onChoose: (item: Item) => void };

/** A name to choose from a long list. */
export const Entry = memo(function Entry<Item extends { name?: string | number }>({
  item,
  onChoose,
}: Props<Item>) {
  return (
    <Pressable
      testID="entry"
      accessibilityRole="button"
      onPress={() => onChoose(item)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <ZVText>{text(item.name)}</ZVText>
    </Pressable>
  );
}) as <Item extends { name?: string | number }>(props: Props<Item>) => React.JSX.Element;

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 10,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D9DFEC',
  },
  pressed: { opacity: 0.5 },
});
