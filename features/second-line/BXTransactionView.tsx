import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../components/kit/ZVText';
import { IconDisc } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { dateformat } from '../../utils/dates';
import type { BXTransaction } from './slices/bryxo';

const STATUS = ['PENDING', 'SUCCESS', 'FAILED', 'DISPUTED'];
const GREEN = '#008000';
const RED = '#ff4500';

/** Money paid in, or taken out for a policy. */
export const BXTransactionView = memo(function BXTransactionView(row: BXTransaction) {
  const { id, status, amount, txn_date } = row;
  const isPaidIn = Number(amount) > 0;
  const color = isPaidIn ? GREEN : RED;
  return (
    <View style={styles.row}>
      <IconDisc
        icon={isPaidIn ? 'south-west' : 'north-east'}
        size={44}
        color={color}
        background={colors.smoke}
      />
      <View style={styles.lines}>
        <ZVText size="small" fontType="bold">
          {'Transaction Status: '}
          <ZVText size="small" fontType="bold" color={colors.accent}>
            {STATUS[status ?? -1]}
          </ZVText>
        </ZVText>
        <ZVText size="small" fontType="bold">
          {id ? `Transaction #${id}` : 'Policy :   '}
        </ZVText>
        <ZVText size="small" fontType="bold">
          {txn_date && dateformat(new Date(txn_date), 'dd-MMM-yyyy')}
        </ZVText>
      </View>
      {!!Number(amount) && (
        <ZVText size="small" fontType="bold" color={color} style={styles.amount}>
          {`₹Amount:  ${amount}`}
        </ZVText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 100,
    marginTop: 20,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: colors.hintColor,
    backgroundColor: colors.white,
  },
  lines: { flex: 1, gap: 4 },
  amount: { maxWidth: 90, textAlign: 'right' },
});
