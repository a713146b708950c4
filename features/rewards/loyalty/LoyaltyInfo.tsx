import { Pressable, StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { ZVFirebase } from '../../../utils/analytics';
import { widthScale } from '../../../utils/scale';
import { COINS } from './ClubCard';
import { Coin, Diamond } from './Coin';

const coins = {
  title: 'Redeem Coins',
  text: 'Coins gives you access to deals and discounts.',
  earned: 'Coins Earned',
  Drawing: Coin,
  count: '50',
  worth: '5% (Discount)',
  event: Events.SHOP_TELVO_COIN_INFORMATION_BOX,
};
const diamonds = {
  title: 'Redeem Amount',
  text: 'Earn more diamonds to get more discount.',
  earned: 'Diamonds Earned',
  Drawing: Diamond,
  count: '1',
  worth: '₹ 1/- (Discount)',
  event: Events.SHOP_TELVO_DIAMOND_INFORMATION_BOX,
};

type Props = {
  isVisible?: boolean;
  balanceType?: number;
  closeModal?: () => void;
  onShoptelvo?: () => void;
};

/** Tells what coins or diamonds are worth. */
export function LoyaltyInfo({ isVisible = false, balanceType = 0, closeModal, onShoptelvo }: Props) {
  const { title, text, earned, Drawing, count, worth, event } = balanceType === COINS ? coins : diamonds;
  const shop = () => {
    ZVFirebase.shootEvent(event);
    onShoptelvo?.();
    closeModal?.();
  };
  return (
    <DialogCard
      show={isVisible}
      onCancel={closeModal}
      onCross={() => closeModal?.()}
      animationOut="slideOutDown"
      style={styles.panel}
    >
      <Text style={styles.title}> {title}</Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.card}>
        <View style={styles.half}>
          <Text style={styles.label}>{earned}</Text>
          <View style={styles.count}>
            <Drawing size={25} />
            <Text style={styles.value}>{count}</Text>
          </View>
        </View>
        <View style={styles.half}>
          <Text style={styles.label}>Equivalent Amount</Text>
          <Text style={styles.worth}>{worth}</Text>
        </View>
      </View>
      <Pressable accessibilityRole="button" onPress={shop}>
        <Gradient colors={['#FF943D', '#F27F21']} style={styles.shop}>
          <Text style={styles.shopText}>Shop Telvo</Text>
        </Gradient>
      </Pressable>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: 20 },
  title: { fontSize: 20, fontFamily: fonts.montserratSemiBold, color: '#282828' },
  text: {
    marginTop: 6,
    fontSize: 12,
    textAlign: 'center',
    fontFamily: fonts.montserratMedium,
    color: colors.textColor,
  },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    marginTop: 15,
    marginBottom: 25,
    borderRadius: 10,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  half: { flex: 1, height: 100, alignItems: 'center', justifyContent: 'center', gap: 10 },
  label: { fontSize: 12, textAlign: 'center', fontFamily: fonts.montserratSemiBold, color: '#FF9E50' },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { fontSize: 15, fontFamily: fonts.montserratSemiBold, color: '#282828' },
  worth: { fontSize: 14, textAlign: 'center', fontFamily: fonts.montserratSemiBold, color: '#282828' },
  shop: {
    width: widthScale(250),
    minHeight: 46,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shopText: { fontSize: 15, fontFamily: fonts.montserratSemiBold, color: colors.white },
});
