import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { retunAmountForamte } from '../../../utils/amounts';
import { CardViewEarning } from './CardViewEarning';

type Figure = number | string | null;
type Props = {
  /** The line of business. */
  sales: string;
  policy?: Figure;
  amount?: Figure;
  icon?: ReactNode;
  themeColor?: string;
  /** Stands in the lower right corner. */
  image?: ReactNode;
  onClick: () => void;
};

/** What the partner sold in one line of business. */
export function CardView2({ sales, policy, amount, icon, themeColor = colors.white, image, onClick }: Props) {
  const count = Number(policy) || 0;
  const policies = `${count} ${count > 1 ? 'Policies' : 'Policy'}`;
  const business = `₹${retunAmountForamte(String(amount ?? 0).slice(0, 12))}`;
  return (
    <CardViewEarning
      disabled={false}
      accessibilityLabel={`${sales}, ${policies}, Business ${business}`}
      boderColor={themeColor}
      image={image}
      onPress={onClick}
    >
      <View style={styles.content}>
        <View style={styles.head}>
          {icon}
          <View>
            <ZVText fontType="bold">{sales}</ZVText>
            <ZVText size="small" fontType="medium">
              {policies}
            </ZVText>
          </View>
        </View>
        <ZVText size="small" color={colors.hintColor}>
          Business
        </ZVText>
        <ZVText size="large" fontType="bold" color={colors.indigo}>
          {business}
        </ZVText>
      </View>
    </CardViewEarning>
  );
}

const styles = StyleSheet.create({
  content: { minWidth: 138, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
});
