import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cells, Line, ListCard, Rule } from '../../../components/cards/ListCard';
import { HeaderButton } from '../../../components/header/HeaderButton';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import { text, toTitleCase } from '../../../utils/strings';
import type { OldAccidentPolicy, OldHealthPolicy, OldLifePolicy, MotorPolicyRecord } from '../slices/rows';
import { iconOf } from './insurerIcons';

type Link = string | null | undefined;
type Amount = number | string | undefined;

/** The same function for every row and drawing: it gets the link of the policy's document. */
export type Downloading = { onPressDownload: (document: Link) => void };

const dayOf = (date?: string) => writeDay(date, 'DD-MMM-YYYY');
/** These lists leave an amount of 0 blank. */
const amountOf = (amount: Amount, before = '₹ ') => (Number(amount) === 0 || !amount ? '' : before + amount);
const nameOf = (...parts: (string | undefined)[]) => parts.map((part) => toTitleCase(part ?? '')).join(' ');

type BandsProps = Downloading & {
  insurer: Link;
  policy: string;
  date?: string;
  document: Link;
  values: Parameters<typeof Cells>[0]['values'];
};

const Bands = ({ insurer, policy, date, document, values, onPressDownload }: BandsProps) => (
  <ListCard>
    <View style={styles.head}>
      <View style={styles.icon}>{iconOf(insurer)}</View>
      <View style={styles.middle}>
        <ZVText size="small" fontType="medium">
          {policy}
        </ZVText>
        <ZVText size="small" color={colors.hintColor}>
          {dayOf(date)}
        </ZVText>
      </View>
      <HeaderButton
        icon="file-download"
        size={35}
        label={`Download ${policy}`}
        onPress={() => onPressDownload(document)}
      />
    </View>
    <Rule />
    <Cells values={values} />
  </ListCard>
);

const numbered = (number: Link) => text(number) && `Policy : #${text(number)}`;

export const MotorView = memo(function MotorView(policy: MotorPolicyRecord & Downloading) {
  const { customer, vehicle, premium_payable, odpremium } = policy.premium ?? {};
  return (
    <Bands
      insurer={policy.insurer}
      policy={numbered(policy.policy_number)}
      date={policy.payment_date}
      document={policy.policy_document}
      values={{
        'Customer name': customer && nameOf(customer.first_name, customer.last_name),
        'Vehicle Name': vehicle?.name,
        'Total premium': amountOf(premium_payable),
        'OD premium': amountOf(odpremium),
      }}
      onPressDownload={policy.onPressDownload}
    />
  );
});
export const CVView = MotorView;

export const HealthView = memo(function HealthView(policy: OldHealthPolicy & Downloading) {
  const { insurer_name, proposer_fname, proposer_lname, sum_insured } = policy.premium ?? {};
  return (
    <Bands
      insurer={insurer_name}
      policy={numbered(policy.policy_no)}
      date={policy.payment_date}
      document={policy.policy_document}
      values={{
        'Customer name': proposer_fname && nameOf(proposer_fname, proposer_lname),
        'Sum Insured': amountOf(sum_insured, ''),
        'Total premium': amountOf(policy.payment_amount),
      }}
      onPressDownload={policy.onPressDownload}
    />
  );
});

/** Its policies are handed out as certificates. */
const CERTIFYING_INSURER = 'Future Generali';

export const LifeView = memo(function LifeView(policy: OldLifePolicy & Downloading) {
  const { insurer_name, application_no, coi, policy_document } = policy;
  return (
    <Bands
      insurer={insurer_name}
      policy={numbered(application_no) || 'Policy :'}
      date={policy.payment_date}
      document={insurer_name === CERTIFYING_INSURER ? coi : policy_document}
      values={{
        'Customer name': nameOf(policy.customer_name),
        'Sum Insured': amountOf(policy.sum_assured),
        'Total premium': amountOf(policy.premium),
      }}
      onPressDownload={policy.onPressDownload}
    />
  );
});

type LinesProps = Downloading & {
  policy: string;
  date?: string;
  document: Link;
  /** Labels with their values. One without a value keeps its place. */
  lines: [label: string, value: Amount | null][];
};

const Lines = ({ policy, date, document, lines, onPressDownload }: LinesProps) => (
  <ListCard>
    <View style={styles.top}>
      <ZVText fontType="medium" color={colors.black} style={styles.policy}>
        {policy}
      </ZVText>
      <ZVText size="small" fontType="bold" color={colors.black}>
        {dayOf(date)}
      </ZVText>
    </View>
    {lines.map(([label, value]) => (
      <Line key={label} label={value ? label : ''} value={value ? String(value) : undefined} />
    ))}
    {!!document && <ZVButton value="Download Policy" onPress={() => onPressDownload(document)} />}
  </ListCard>
);

const VehicleLines = ({ name, ...policy }: MotorPolicyRecord & Downloading & { name?: string }) => {
  const { vehicle, odpremium } = policy.premium ?? {};
  return (
    <Lines
      policy={numbered(policy.policy_number)}
      date={policy.payment_date}
      document={policy.policy_document}
      lines={[
        ['Name: ', name],
        // Without a vehicle the bare label stays.
        vehicle ? ['Vehicle Name: ', vehicle.name] : ['Vehicle Name :', ' '],
        ['Insurer Name: ', policy.insurer],
        ['Total Premium : ', amountOf(policy.payment_amount, '₹')],
        ['OD Premium : ', amountOf(odpremium, '₹')],
      ]}
      onPressDownload={policy.onPressDownload}
    />
  );
};

export const TPTransactionView = memo(function TPTransactionView(policy: MotorPolicyRecord & Downloading) {
  const customer = policy.premium?.customer;
  return <VehicleLines {...policy} name={customer ? nameOf(customer.first_name, customer.last_name) : ''} />;
});

export const ODTransactionView = memo(function ODTransactionView(policy: MotorPolicyRecord & Downloading) {
  return <VehicleLines {...policy} name={policy.premium?.customer?.first_name} />;
});

export const RPATransactionsView = memo(function RPATransactionsView(
  policy: OldAccidentPolicy & Downloading,
) {
  const { customer, policy_number, policy_document } = policy.proposal ?? {};
  const amount = amountOf(policy.payment_amount);
  return (
    <Lines
      policy={numbered(policy_number) || 'Policy :   '}
      date={policy.payment_date}
      document={policy_document}
      lines={[
        ['Name: ', customer && `${customer.firstname ?? ''} ${customer.lastname ?? ''}`],
        ['Mobile No: ', customer?.mobileno],
        ['Email: ', customer?.email],
        ['Total Premium : ', amount && `${amount} /-`],
        ['PaymentID: ', policy.id],
      ]}
      onPressDownload={policy.onPressDownload}
    />
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 60 },
  middle: { flex: 1, gap: 2 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginBottom: 4 },
  policy: { flex: 1 },
});
