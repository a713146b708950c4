import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { type IconName, IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { text } from '../../../utils/strings';
import type { CollateralType } from '../slices/marketing';

/** By the category's place in the row. */
const CollateralTypeIcons: IconName[] = [
  'directions-car',
  'favorite',
  'umbrella',
  'celebration',
  'wb-sunny',
  'assignment',
  'flight',
  'home',
  'grass',
  'two-wheeler',
  'account-balance',
];

type Id = CollateralType['collateralTypeID'];
type Props = { categories: readonly CollateralType[]; selected: Id; onChange: (id: Id) => void };

/** The categories to choose posters from. */
export const CategoryRow = ({ categories, selected, onChange }: Props) => (
  <View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {categories.map((category, place) => (
        <RowGuard
          key={place}
          row={category}
          render={({ collateralTypeID, collaterlTypeName }) => {
            const isSelected = collateralTypeID === selected;
            return (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={text(collaterlTypeName)}
                aria-selected={isSelected}
                onPress={() => !isSelected && onChange(collateralTypeID)}
                style={styles.category}
              >
                <IconDisc
                  icon={CollateralTypeIcons[place] ?? CollateralTypeIcons[1]}
                  size={70}
                  color={isSelected ? colors.primary : colors.white}
                  background="#9DABBB"
                />
                <ZVText fontType="bold" color={colors.white} numberOfLines={2} style={styles.name}>
                  {text(collaterlTypeName).replaceAll(' ', '\n')}
                </ZVText>
              </Pressable>
            );
          }}
        />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 10, padding: 12 },
  category: { minWidth: 80, alignItems: 'center', gap: 4 },
  name: { fontSize: 15, textAlign: 'center' },
});
