import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CardView } from '../../components/cards/CardView';
import { ZVImage } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { Dots } from '../../components/pictures/Dots';
import { IconDisc, type IconName } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { useAppDispatch } from '../../store';
import { showModal } from '../../store/common/plain';
import { writeDay } from '../../utils/dates';
import { readRows } from '../../utils/rows';
import { text } from '../../utils/strings';
import type { HealthOrder, LifeOrder } from './slices/rows';

type Document = NonNullable<HealthOrder['policies_details']>[number];
type LifeDocument = NonNullable<LifeOrder['policydocuments']>[number];
type Props = {
  icon: IconName;
  planType?: string;
  plan?: string;
  customer: { name?: string; gender?: string; email?: string; mobile_no?: string };
  /** As they are to be read. */
  dates: Record<string, string | undefined>;
  documents: Document[];
};

const dots = <Dots />;

export function OrderCard({ icon, planType, plan, customer, dates, documents }: Props) {
  const dispatch = useAppDispatch();
  const showDocuments = () => {
    if (documents.length) dispatch(showModal('DOWNLOADBOTTOM', { show: true, data: documents }));
    else alert('', 'No Document found');
  };
  return (
    <CardView boderColor="#C9CDD6" image={dots} style={styles.card}>
      <View style={styles.content}>
        <View style={styles.head}>
          <IconDisc icon={icon} size={36} color="#20A36B" background="#D3F3E3" />
          <ZVText fontType="bold" color={colors.primary} style={styles.planType}>
            {planType}
          </ZVText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Documents of ${text(customer.name)}`}
            onPress={showDocuments}
            style={({ pressed }) => [styles.download, pressed && styles.pressed]}
          >
            <ZVImage name="file-download" size={28} color={colors.primary} />
          </Pressable>
        </View>
        <ZVText size="small" fontType="medium" color={colors.hintColor}>
          {plan}
        </ZVText>
        <ZVText fontType="bold">
          {customer.name}
          <ZVText size="small" fontType="medium" color={colors.primary}>
            {`  ${customer.gender ?? ''}`}
          </ZVText>
        </ZVText>
        <ZVText size="small" color={colors.hintColor}>
          {customer.email}
        </ZVText>
        <ZVText size="small" color={colors.hintColor}>
          {customer.mobile_no}
        </ZVText>
        <View style={styles.dates}>
          {Object.entries(dates).map(([label, day]) => (
            <View key={label}>
              <ZVText size="small" color={colors.hintColor}>
                {label}
              </ZVText>
              <ZVText size="small" fontType="bold">
                {day}
              </ZVText>
            </View>
          ))}
        </View>
      </View>
    </CardView>
  );
}

/** The service adds a time of day. */
const dayOf = (time?: string) => writeDay(text(time).slice(0, 10));

/** What a card shows of such an order, whatever its dates. */
export const contentOf = (order: HealthOrder) => ({
  plan: order.plan_name,
  customer: {
    name: order.customer_name,
    gender: order.customer_gender,
    email: order.customer_email,
    mobile_no: order.customer_phone_no,
  },
  documents: readRows<Document>(order.policies_details),
});
export const planTypeOf = ({ plan_type }: HealthOrder) => (plan_type === 1 ? 'Individual' : 'Family');

/** A sold health plan of our own. */
export const TrivonaTransactionCard = memo(function TrivonaTransactionCard(order: HealthOrder) {
  return (
    <OrderCard
      {...contentOf(order)}
      icon="health-and-safety"
      planType={planTypeOf(order)}
      dates={{ 'Valid from': dayOf(order.valid_from), 'Expires on': dayOf(order.expired_on) }}
    />
  );
});

/** A sold life plan of our own. */
export const ZVLifeCard = memo(function ZVLifeCard(order: LifeOrder) {
  return (
    <OrderCard
      icon="umbrella"
      plan={order.plan?.name}
      customer={order.customer ?? {}}
      dates={{ 'Purchase Date': dayOf(order.transaction_date), 'Expires on': dayOf(order.expiry_date) }}
      documents={readRows<LifeDocument>(order.policydocuments).map((file) => ({
        ...file,
        NAME: file.document_type,
        DOC_LINK: file.document,
      }))}
    />
  );
});

const styles = StyleSheet.create({
  card: { marginVertical: 6, marginHorizontal: 2 },
  content: { padding: 14, paddingTop: 8, gap: 3 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  planType: { flex: 1 },
  download: { width: 44, height: 44, marginRight: -6, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  dates: { marginTop: 8, flexDirection: 'row', justifyContent: 'space-between' },
});
