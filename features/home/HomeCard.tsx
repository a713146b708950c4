import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardView } from '../../components/cards/CardView';
import { ZVText } from '../../components/kit/ZVText';
import { colors } from '../../config/colors';
import { EDGE } from './edge';

type Props = {
  title: string;
  subtitle: string;
  boderColor?: string;
  /** The tiles share the width of the card. */
  isOneRow?: boolean;
  children: ReactNode;
};

/** A titled group of tiles, with the company that stands behind them. */
export const HomeCard = ({ title, subtitle, boderColor, isOneRow, children }: Props) => (
  <CardView boderColor={boderColor} style={styles.card}>
    <View style={styles.head}>
      <ZVText accessibilityRole="header" size="large" fontType="bold" color={colors.indigo}>
        {title}
      </ZVText>
      <ZVText fontType="medium" color={colors.hintColor} style={styles.subtitle}>
        {subtitle}
      </ZVText>
    </View>
    <View style={[styles.tiles, isOneRow && styles.row]}>{children}</View>
  </CardView>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: EDGE },
  head: { paddingHorizontal: 16, paddingTop: 14 },
  subtitle: { fontSize: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 14 },
  row: { justifyContent: 'space-evenly' },
});
