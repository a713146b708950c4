import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { EmptyFolder } from '../../../components/pictures/EmptyFolder';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Image } from '../../../platform/Image';
import { Text } from '../../../platform/Text';
import { writeDay } from '../../../utils/dates';
import { widthScale } from '../../../utils/scale';
import { text } from '../../../utils/strings';
import type { LoyaltyHistoryItem, LoyaltyTransaction } from '../slices/loyalty';
import { Coin, Diamond } from './Coin';

/** A task or an event with the coins that it brings. */
export const TaskCard = memo(function TaskCard({ value, name }: { value?: number; name?: string }) {
  return (
    <View style={styles.task}>
      <IconDisc icon="task-alt" size={36} color={colors.white} background="#5989DE" />
      <Text style={styles.taskValue}>{value ?? 0}</Text>
      <Text style={styles.taskName}>{name}</Text>
    </View>
  );
});

const INK = '#282828';
const LOOKS = new Map([
  ['DEBIT', { color: '#F64141', sign: 'remove' as const }],
  ['CREDIT', { color: '#20C374', sign: 'add' as const }],
  ['PROCESSING', { color: '#5989DE', sign: undefined }],
]);

/** Coins or diamonds that came or went. */
export const LoyaltyTransactionCard = memo(function LoyaltyTransactionCard(row: LoyaltyTransaction) {
  const isDiamond = row.reward_type === 'DIAMOND';
  const kind = row.transaction_type ?? 'CREDIT';
  const { color, sign } = LOOKS.get(kind) ?? { color: INK, sign: undefined };
  return (
    <View style={styles.transaction}>
      <View style={styles.line}>
        <Text style={[styles.text, styles.fill]}>{row.product}</Text>
        {sign && <ZVImage name={sign} size={16} color={color} />}
        {isDiamond ? <Diamond size={20} /> : <Coin size={20} />}
        <Text style={[styles.amount, { color }]}>{(isDiamond ? row.diamonds : row.coins) ?? 0}</Text>
      </View>
      <View style={[styles.line, styles.remarks]}>
        <Text style={[styles.text, styles.fill]}>{row.remarks}</Text>
        {kind === 'PROCESSING' ? (
          <Text style={[styles.amount, { color }]}>PROCESSING</Text>
        ) : (
          <Text style={styles.date}>{writeDay(text(row.transaction_date).slice(0, 10), 'DD MMM YYYY')}</Text>
        )}
      </View>
    </View>
  );
});

/** What a partner has won of late. */
export const ResentHistory = memo(function ResentHistory(row: LoyaltyHistoryItem) {
  const moment = dayjs(row.transaction_date ?? NaN);
  return (
    <View style={styles.history}>
      {row.profile_image ? (
        <Image source={{ uri: row.profile_image }} resizeMode="contain" style={styles.avatar} />
      ) : (
        <IconDisc icon="person" size={45} color="#5989DE" background="#E2EAFF" style={styles.noAvatar} />
      )}
      <Text style={[styles.text, styles.fill]}>
        {row.remarks}
        {'  '}
        {moment.isValid() && <Text style={styles.time}>{moment.format('hh:mm A')}</Text>}
      </Text>
    </View>
  );
});

export const NoTransaction = () => (
  <View style={styles.none}>
    <EmptyFolder size={160} />
    <Text style={styles.noneText}>Uh oh</Text>
    <Text style={styles.noneText}>Nothing here, yet...</Text>
  </View>
);

const styles = StyleSheet.create({
  task: {
    flexGrow: 1,
    alignItems: 'center',
    paddingVertical: widthScale(20),
    paddingHorizontal: widthScale(10),
    borderRadius: 20,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  taskValue: { marginTop: 10, fontSize: 15, fontFamily: fonts.montserratSemiBold, color: INK },
  taskName: {
    marginTop: 10,
    fontSize: 13,
    textAlign: 'center',
    fontFamily: fonts.montserratMedium,
    color: INK,
  },
  transaction: {
    marginBottom: 15,
    paddingVertical: 20,
    paddingHorizontal: 15,
    borderRadius: 15,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  remarks: { marginTop: 7, alignItems: 'flex-start' },
  fill: { flex: 1 },
  text: { fontSize: 13, fontFamily: fonts.montserratMedium, color: INK },
  amount: { fontSize: 14, fontFamily: fonts.montserratSemiBold },
  date: { marginLeft: 5, fontSize: 13, fontFamily: fonts.montserratMedium, color: '#9C9C9C' },
  history: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 20, marginHorizontal: 5 },
  avatar: { width: 50, height: 50, borderRadius: 25, borderWidth: 3, borderColor: '#F1F6FF' },
  noAvatar: { marginHorizontal: 2.5 },
  time: { fontSize: 11, fontFamily: fonts.montserratMedium, color: '#ABABAB' },
  none: { alignItems: 'center', marginTop: 10 },
  noneText: { fontSize: 16, fontFamily: fonts.montserratSemiBold, color: INK },
});
