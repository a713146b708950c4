import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cells, ListCard, Rule } from '../../components/cards/ListCard';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { colors } from '../../config/colors';
import { retunAmountForamte } from '../../utils/amounts';
import { writeDay } from '../../utils/dates';
import { RoundButton } from './renewalCards';
import type { ZVHealthRenewalRow } from './slices/renewal';

type Press = (row: ZVHealthRenewalRow) => void;
type FrameProps = { row: ZVHealthRenewalRow; corner?: ReactNode; children: ReactNode };

const ZVHealthCard = ({ row, corner, children }: FrameProps) => (
  <ListCard>
    <View style={styles.head}>
      <View style={styles.band}>
        <ZVText size="small" fontType="bold" color={colors.primary}>
          {`Due Date:  ${writeDay(row.expiry_date, 'DD MMM YYYY')}`}
        </ZVText>
      </View>
      {corner}
    </View>
    <Cells values={{ Insurer: row.insurer, 'Policy Number': row.policy_no }} />
    <Rule />
    <Cells
      values={{
        'Customer Name': row.customer_name,
        'Plan Name': row.plan_variant,
        'Sum Insured': `₹ ${retunAmountForamte(row.sum_insured ?? 0)}`,
        'Plan Variant': row.plan_variant,
      }}
    />
    <View style={styles.foot}>{children}</View>
  </ListCard>
);

type DueProps = { row: ZVHealthRenewalRow; onEmailPress: Press; onUpgrade: Press; onRenewNow: Press };

export const ZVHealthDueCard = memo(function ZVHealthDueCard({ row, ...actions }: DueProps) {
  return (
    <ZVHealthCard
      row={row}
      corner={<RoundButton name="Email" of={row.policy_no} onPress={() => actions.onEmailPress(row)} />}
    >
      <View style={styles.half}>
        <ZVTouchButton
          value="Upgrade"
          buttonType="wired"
          buttonBackground
          marginHorizontal={0}
          onPress={() => actions.onUpgrade(row)}
        />
      </View>
      <View style={styles.half}>
        <ZVTouchButton value="Renew Now" marginHorizontal={0} onPress={() => actions.onRenewNow(row)} />
      </View>
    </ZVHealthCard>
  );
});

/** Whether a missed policy can be bought afresh. */
export const canBuy = ({ remark }: ZVHealthRenewalRow) => remark === 'Buy_Now';

type MissedProps = { row: ZVHealthRenewalRow; onPress: Press };

export const ZVHealthMissedCard = memo(function ZVHealthMissedCard({ row, onPress }: MissedProps) {
  return (
    <ZVHealthCard row={row}>
      <View style={styles.wide}>
        <ZVTouchButton
          {...(canBuy(row) ? { value: 'Buy Now' } : { value: 'Know More', gradient: ['#6FB6F5', '#2F7FD0'] })}
          marginHorizontal={0}
          onPress={() => onPress(row)}
        />
      </View>
    </ZVHealthCard>
  );
});

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: -6,
    marginRight: -4,
  },
  band: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 14, backgroundColor: '#FFE3C7' },
  foot: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 10 },
  half: { flex: 1 },
  wide: { flexShrink: 1, width: 300 },
});
