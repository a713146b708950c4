import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { widthScale } from '../../../utils/scale';
import { Coin, Diamond } from './Coin';

/** What a balance, or its information sheet, is about. */
export const COINS = 1;
export const DIAMONDS = 2;

type Props = {
  coin?: number | null;
  diamonds?: number | null;
  onRedeemPress?: () => void;
  OpenModel?: (balanceType: number) => void;
};

/** The partner's two balances, and the way into the shop. */
export const ClubCard = ({ coin, diamonds, onRedeemPress, OpenModel }: Props) => (
  <Gradient colors={['#F9B04A', '#F27F21']} to="bottom right" style={styles.card}>
    <View style={[styles.bubble, styles.upper]} />
    <View style={[styles.bubble, styles.lower]} />
    <View style={styles.balances}>
      <Balance
        label="Coins Balance"
        value={coin ?? 0}
        drawing={<Coin size={28} />}
        onInfo={() => OpenModel?.(COINS)}
      />
      <Balance
        label="Diamonds Balance"
        value={diamonds ?? 0}
        drawing={<Diamond size={28} />}
        onInfo={() => OpenModel?.(DIAMONDS)}
      />
    </View>
    <Pressable
      accessibilityRole="button"
      onPress={onRedeemPress}
      style={({ pressed }) => [styles.shop, pressed && styles.pressed]}
    >
      <Text style={styles.shopText}>SHOP TELVO </Text>
    </Pressable>
  </Gradient>
);

type BalanceProps = { label: string; value: number; drawing: ReactNode; onInfo: () => void };

const Balance = ({ label, value, drawing, onInfo }: BalanceProps) => (
  <View style={styles.balance}>
    <View style={styles.row}>
      <Text style={styles.value}>{value}</Text>
      {drawing}
    </View>
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`About: ${label}`}
        onPress={onInfo}
        style={styles.touch}
      >
        <View style={styles.info}>
          <Text style={styles.infoText}>i</Text>
        </View>
      </Pressable>
    </View>
  </View>
);

const BROWN = '#714E11';

const styles = StyleSheet.create({
  card: {
    height: 180,
    marginTop: 10,
    marginHorizontal: 18,
    paddingTop: 20,
    borderRadius: 20,
    overflow: 'hidden',
  },
  bubble: { position: 'absolute', borderRadius: 100, backgroundColor: '#FFFFFF26' },
  upper: { top: -70, right: -30, width: 170, height: 170 },
  lower: { bottom: -60, left: -40, width: 140, height: 140 },
  balances: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingHorizontal: 12 },
  balance: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { fontSize: 22, fontFamily: fonts.montserratSemiBold, color: colors.white },
  label: { flexShrink: 1, fontSize: widthScale(12), fontFamily: fonts.montserratMedium, color: BROWN },
  touch: { padding: 12, margin: -12 },
  info: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BROWN,
  },
  infoText: { fontSize: 10, fontFamily: fonts.montserratSemiBold, color: colors.white },
  shop: {
    position: 'absolute',
    right: 30,
    bottom: 22,
    width: 140,
    minHeight: 44,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#282828',
  },
  pressed: { opacity: 0.8 },
  shopText: { fontSize: 12, fontFamily: fonts.montserratSemiBold, color: colors.white },
});
