import { Pressable, StyleSheet } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import type { MarketingTag } from '../slices/marketing';

type Props = { item: MarketingTag; tagSelected: MarketingTag['tagsID']; onPress: () => void };

/** A tag to choose posters by. */
export function ButtonTags({ item, tagSelected, onPress }: Props) {
  const isSelected = item.tagsID === tagSelected;
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <ZVText fontType="bold" color={isSelected ? colors.white : colors.textColor}>
        {item.tagsName}
      </ZVText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    paddingHorizontal: 15,
    borderRadius: 4,
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: '#227dce' },
});
