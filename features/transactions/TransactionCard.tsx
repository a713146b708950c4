import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { DeductedSymbol, SuccessSymbol } from '../../components/pictures/paymentSymbols';
import { Text } from '../../platform/Text';
import { text } from '../../utils/strings';
import type { Policy } from './slices/rows';

type Props = Policy & {
  type?: 'TWO_WHEELER' | 'FOUR_WHEELER';
  /** The same function for every row and drawing: it gets the policy's copy. */
  onPressDownload: (policy_document: Policy['policy_document']) => void;
};

/** A number up to this length fits beside its label. */
const SHORT_NUMBER = 13;

type ValueProps = { label: string; value?: number | string; isAmount?: boolean; hasStar?: boolean };

const Value = ({ label, value, isAmount, hasStar }: ValueProps) => (
  <View style={styles.half}>
    <Text style={styles.label}>
      {label}
      {hasStar && <Text style={styles.star}>*</Text>}
    </Text>
    <Text style={styles.value}>{isAmount ? `₹ ${value ?? ''}` : value}</Text>
  </View>
);

/** One sold policy. */
export const TransactionCard = memo(function TransactionCard(policy: Props) {
  const { payment_status, vehicle_number, sum_insured, total_odpremium } = policy;
  // The service sends null for a number that isn't there yet.
  const policy_number = text(policy.policy_number);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.insurer}>{text(policy.insurer_short_name).toUpperCase()}</Text>
        <View style={styles.middle}>
          <View style={policy_number.length <= SHORT_NUMBER && styles.beside}>
            <Text style={styles.label}>Policy no:</Text>
            <Text style={styles.number}>{policy_number}</Text>
          </View>
          <Text style={styles.label}>{policy.transaction_date}</Text>
        </View>
        <View style={styles.status}>
          {text(payment_status).toLowerCase() === 'success' ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Download ${policy_number}`}
              onPress={() => policy.onPressDownload(policy.policy_document)}
              style={styles.download}
            >
              <SuccessSymbol size={26} />
            </Pressable>
          ) : (
            !!payment_status && <DeductedSymbol size={26} />
          )}
        </View>
      </View>
      <View style={styles.row}>
        <Value label="Customer name" value={policy.customer_name} />
        {vehicle_number ? (
          <Value label="Vehicle no" value={vehicle_number} />
        ) : (
          !!sum_insured && <Value label="Sum Insured" value={sum_insured} />
        )}
      </View>
      <View style={styles.row}>
        <Value isAmount hasStar label="Total premium" value={policy.total_premium} />
        {total_odpremium ? (
          <Value isAmount label="Total OD premium" value={total_odpremium} />
        ) : (
          <Value isAmount label="Total Net Premium" value={policy.net_premium} />
        )}
      </View>
      {policy.type === 'TWO_WHEELER' && (
        <Text style={styles.instapay}>
          {'Instapay Status : '}
          <Text style={styles.payout}>
            {policy.instapay_status === 'PENDING' ? 'Payout In Monthly Cycle' : 'Payout Disbursed'}
          </Text>
        </Text>
      )}
    </View>
  );
});

const RULE = '#E9EDF7';

const styles = StyleSheet.create({
  card: {
    marginVertical: 6,
    marginHorizontal: 2,
    paddingHorizontal: 14,
    paddingBottom: 12,
    borderRadius: 16,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  head: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: RULE,
  },
  insurer: {
    width: 94,
    paddingVertical: 8,
    paddingRight: 6,
    fontSize: 11,
    fontFamily: fonts.montserratBold,
    color: colors.textColor,
  },
  middle: { flex: 1, paddingVertical: 8 },
  beside: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  number: { fontSize: 12, fontFamily: fonts.montserratSemiBold, color: colors.textColor },
  // The symbol ends where the rule does.
  status: { width: 44, marginRight: -9, alignItems: 'center' },
  download: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', marginTop: 10, gap: 12 },
  half: { flex: 1 },
  label: { fontSize: 11, fontFamily: fonts.montserratMedium, color: colors.hintColor },
  value: { marginTop: 2, fontSize: 13, fontFamily: fonts.montserratSemiBold, color: colors.textColor },
  star: { color: colors.primaryDark },
  instapay: {
    marginTop: 12,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: RULE,
    textAlign: 'center',
    fontSize: 12,
    fontFamily: fonts.montserratMedium,
    color: colors.hintColor,
  },
  payout: { fontFamily: fonts.montserratSemiBold, color: colors.textColor },
});
