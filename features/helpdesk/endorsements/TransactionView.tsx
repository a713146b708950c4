/*
 * Draws one sold policy as a card whose button opens the endorsement screen with the policy's
 * number and the product. The component is memoised, and the record's fields arrive as separate
 * props, so it is drawn again only when one of those fields or the product changes by shallow
 * comparison. Customer and vehicle come from the premium where it has them, otherwise from the
 * policy itself.
 */
import { memo } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Cells, Line, ListCard, Rule } from '../../../components/cards/ListCard';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import { navigate } from '../../../utils/navigation';
import { text, toTitleCase } from '../../../utils/strings';
import type { MotorPolicyRecord } from '../../transactions/slices/rows';
import type { EndorsedPolicy } from './endorsement';

/**
 * The place in this array is the vehicle_class: 0 is a four wheeler, 1 a two wheeler. Another
 * number finds nothing and shows as "CV". A missing class is looked up as NaN and ends as "CV"
 * too, where a default of 0 would claim a four wheeler.
 */
const CLASSES = ['Four wheeler', 'Two wheeler'];

type Props = MotorPolicyRecord & { product: EndorsedPolicy['selectedEndorsement'] };

/** A sold motor policy, and the way to an endorsement of it. */
export const TransactionView = memo(function TransactionView({ product, ...policy }: Props) {
  const { id, policy_number, payment_date, insurer, premium } = policy;
  // The choice is between whole objects, not field by field: a premium customer without a mobile
  // number isn't completed from the policy's customer.
  const customer = premium?.customer ?? policy.customer;
  const vehicle = premium?.vehicle ?? policy.vehicle;
  // Empty parts are dropped before joining, so a customer with only the first name "Asha" gets no
  // trailing blank.
  const name = [customer?.first_name, customer?.last_name].filter(Boolean).map(toTitleCase).join(' ');
  const raise = () => {
    navigate('MotorEndorsement', { selectedEndorsement: product, policyNumber: policy_number });
    Keyboard.dismiss();
  };
  return (
    <ListCard>
      <View style={styles.head}>
        <View style={styles.numbers}>
          <Line label="Payment Id:" value={text(id)} />
          <Line label="Policy No:" value={policy_number} />
        </View>
        <ZVText size="small" fontType="medium" color={colors.accent} style={styles.badge}>
          {writeDay(payment_date, 'DD-MMM-YYYY')}
        </ZVText>
      </View>
      <Rule />
      <Cells
        values={{
          'Customer name / Mobile No.': [name, customer?.mobile].filter(Boolean).join(' / '),
          'Vehicle Name & Variant': `${vehicle?.name ?? ''}\n(${CLASSES[vehicle?.vehicle_class ?? NaN] ?? 'CV'})`,
          Email: customer?.email,
          'Insurer Name': insurer,
          'Total Premium': `₹ ${premium?.premium_payable || 0}`,
          'OD Premium': `₹ ${premium?.odpremium || 0}`,
        }}
      />
      <View style={styles.button}>
        <ZVTouchButton value="Raise Endorsements" marginHorizontal={0} onPress={raise} />
      </View>
    </ListCard>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  numbers: { flex: 1 },
  badge: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: '#E8EFFF' },
  button: { marginTop: 12 },
});
