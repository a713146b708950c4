import { type ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { widthScale } from '../../utils/scale';
import { NewMarker } from '../pictures/NewMarker';

type Props = {
  image?: ReactNode;
  name?: string;
  /** A figure below the name, whose place is kept while it is empty. */
  count?: string;
  isNew?: boolean;
  onClicked: () => void;
  /** The tile's share of its row. */
  mainFlex?: number;
};

/** A product tile of a grid: picture above label. */
export const InsuranceList = ({ image, name, count, isNew, onClicked, mainFlex = 1 }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[name, count].filter(Boolean).join(', ')}
    onPress={() => onClicked()}
    style={({ pressed }) => [styles.tile, { flexGrow: mainFlex }, pressed && styles.pressed]}
  >
    {image}
    <Text style={styles.name}>{name}</Text>
    {count !== undefined && <Text style={styles.count}>{count}</Text>}
    {isNew && <NewMarker style={styles.marker} />}
  </Pressable>
);

const styles = StyleSheet.create({
  // Not `flex`: its basis of 0 would keep the tile's height out of what a phone reckons for a sheet.
  tile: { flexShrink: 1, alignItems: 'center', minHeight: 44, padding: 4, paddingTop: 18, gap: 6 },
  pressed: { opacity: 0.6 },
  name: {
    textAlign: 'center',
    fontFamily: fonts.montserratSemiBold,
    fontSize: widthScale(10.5),
    color: colors.textColor,
  },
  count: {
    minHeight: widthScale(17),
    fontFamily: fonts.montserratSemiBold,
    fontSize: widthScale(12.5),
    color: colors.primary,
  },
  marker: { position: 'absolute', top: 0, right: 0 },
});
