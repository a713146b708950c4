import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { Cell, Cells, ListCard, Rule } from '../../../components/cards/ListCard';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import { asList, readTexts } from '../../../utils/rows';
import type { CrossSellRow, CustomerRow } from '../slices/customers';
import type { ShownCounts } from './CountPopup';

/** Of which products a customer has policies, or renewals that are due, and how many. */
const countOf = (summary: CustomerRow['policy_summary'], kind: 'policy_data' | 'renewal_data') =>
  Object.entries(summary ?? {})
    .map(([key, product]) => ({
      title: key.replaceAll(':_:', '-'),
      count: asList(product?.[kind]).length,
    }))
    .filter(({ count }) => count > 0);

type Props = { customer: CustomerRow; showCounts: (counts: ShownCounts) => void };

export const CustomerCard = memo(function CustomerCard({ customer, showCounts }: Props) {
  const { firstname, lastname, policy_summary } = customer;
  const renewals = countOf(policy_summary, 'renewal_data');
  const show = (title: string, data: typeof renewals) => showCounts({ isVisible: true, title, data });
  return (
    <ListCard>
      <Cells
        values={{
          'Proposer Name': lastname ? `${firstname ?? ''} ${lastname}` : firstname,
          'Contact Number': customer.mobileno,
        }}
      />
      <View style={styles.policies}>
        <Cell label="Active Policy" value={readTexts(customer.active_products).join(', ')}>
          <TextLink
            label="more details"
            onPress={() => show('Active Policy:-', countOf(policy_summary, 'policy_data'))}
          />
        </Cell>
        <Cell label="Due Renewals" value={renewals.map(({ title }) => title).join(', ')}>
          <TextLink label="more details" onPress={() => show('Due Renewals:-', renewals)} />
        </Cell>
      </View>
      <Rule />
      <Cells values={{ 'Latest Transaction': writeDay(customer.latest_transaction, 'DD MMM YYYY') }} />
    </ListCard>
  );
});

const Products = ({ kind, products }: { kind: string; products: CustomerRow['active_products'] }) => (
  <View style={styles.products}>
    <ZVText fontType="bold">{`${kind}\nPolicies`}</ZVText>
    {readTexts(products).map((product) => (
      <ZVText key={product} size="small">{`. ${product}`}</ZVText>
    ))}
  </View>
);

/** What a customer has, beside what he could still buy. */
export const BusinessCard = memo(function BusinessCard(customer: CustomerRow) {
  return (
    <ListCard>
      <Cells values={{ 'Proposer Name': customer.firstname, 'Contact Number': customer.mobileno }} />
      <Rule />
      <View style={styles.row}>
        <Products kind="Active" products={customer.active_products} />
        <View style={styles.divider} />
        <Products kind="Recommended" products={customer.recommended_products} />
      </View>
    </ListCard>
  );
});

const chances = (
  <IconDisc
    icon="trending-up"
    size={90}
    color={colors.accent}
    background="#D3DFFF"
    style={{ opacity: 0.3 }}
  />
);

/** A customer to whom a further product can be sold. */
export const CrossSellView = memo(function CrossSellView(customer: CrossSellRow) {
  const lines = {
    'Customer Name : ': customer.customer_name,
    'Customer Mobile : ': customer.customer_mobile,
    'Product Affinity :  ': customer.cross_sell_type,
  };
  return (
    <CardView image={chances} style={styles.prospect}>
      <View style={styles.lines}>
        {Object.entries(lines).map(([label, value]) => (
          <ZVText key={label} fontType="medium">
            {label}
            <ZVText>{value}</ZVText>
          </ZVText>
        ))}
      </View>
    </CardView>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  policies: { flexDirection: 'row', marginTop: 10, marginBottom: -10 },
  products: { flex: 1, gap: 4 },
  divider: { width: 1, marginHorizontal: 12, backgroundColor: '#E9EDF7' },
  prospect: { marginVertical: 6, marginHorizontal: 2 },
  lines: { padding: 16, gap: 8 },
});
