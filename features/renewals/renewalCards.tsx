import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Cells, ListCard, Rule } from '../../components/cards/ListCard';
import { SymbolKey } from '../../components/cards/SymbolKey';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { IconDisc } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { retunAmountForamte } from '../../utils/amounts';
import { writeDay } from '../../utils/dates';
import { text } from '../../utils/strings';
import { linkOf, noticeOf } from './links';
import type { CVRenewalItem, HealthRenewalRow, MotorRenewalRow, RenewalLinks } from './slices/renewal';

const on = { color: colors.primary, background: '#FFE3C7' };
const off = { color: '#A9A9A9', background: '#EDEDED' };
const ICONS = { Email: 'mail-outline', Download: 'file-download' } as const;

type ButtonProps = { name: keyof typeof ICONS; of?: string; active?: boolean; onPress: () => void };

/** A round button of a card; `of` tells a screen reader whose it is. */
export const RoundButton = ({ name, of, active = true, onPress }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${name} ${text(of)}`}
    disabled={!active}
    onPress={onPress}
    style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
  >
    <IconDisc icon={ICONS[name]} size={36} {...(active ? on : off)} />
  </Pressable>
);

/** Explains the round buttons. */
export const RenewalSymbolKey = () => (
  <SymbolKey
    symbols={{
      Email: <IconDisc icon={ICONS.Email} size={20} {...on} />,
      Download: <IconDisc icon={ICONS.Download} size={20} {...on} />,
    }}
  />
);

/** What a card's buttons do: the same functions for every row and drawing. */
export type RowActions<Row> = {
  onEmailPress: (row: Row) => void;
  onDownloadPress: (row: Row) => void;
  onRenewNow: (row: Row) => void;
};
export type RenewalCardProps<Row> = RowActions<Row> & { row: Row };

type FrameProps<Row> = RenewalCardProps<Row> & {
  insurer?: string;
  policyNumber?: string;
  values: Parameters<typeof Cells>[0]['values'];
};

/** The card of a renewal that is bought by a link: what it holds, and its three buttons. */
function RenewalCard<Row extends RenewalLinks>({
  row,
  insurer,
  policyNumber,
  values,
  ...actions
}: FrameProps<Row>) {
  const hasLink = !!linkOf(row);
  return (
    <ListCard>
      <Cells values={{ Insurer: insurer, 'Policy Number': policyNumber }} />
      <Rule />
      <Cells values={values} />
      <View style={styles.foot}>
        <RoundButton
          name="Email"
          of={policyNumber}
          active={hasLink}
          onPress={() => actions.onEmailPress(row)}
        />
        <RoundButton
          name="Download"
          of={policyNumber}
          active={!!noticeOf(row)}
          onPress={() => actions.onDownloadPress(row)}
        />
        <View style={styles.renew}>
          <ZVTouchButton
            value="Renew Now"
            active={hasLink}
            marginHorizontal={0}
            onPress={() => actions.onRenewNow(row)}
          />
        </View>
      </View>
    </ListCard>
  );
}

const writeDue = (day?: string) => writeDay(day, 'DD MMM YYYY');

/** What every vehicle's renewal tells. */
const vehicleValues = ({ customer, ...row }: MotorRenewalRow) => ({
  'Customer Name': `${customer?.first_name ?? ''} ${customer?.last_name ?? ''}`,
  'Due Date': writeDue(row.previous_policy_enddate),
  'Reg. Number': row.registrationno,
  'Last Transaction': writeDue(row.last_transaction),
});

export const MotorCard = memo(function MotorCard(props: RenewalCardProps<MotorRenewalRow>) {
  const { row } = props;
  return (
    <RenewalCard
      {...props}
      insurer={row.previous_insurer}
      policyNumber={row.previous_policy_number}
      values={vehicleValues(row)}
    />
  );
});

const VEHICLE_CLASSES = ['PCV', 'GCV', 'Misc D'];

export const CVCard = memo(function CVCard(props: RenewalCardProps<CVRenewalItem>) {
  const { row } = props;
  const premium = row.last_year_premium;
  return (
    <RenewalCard
      {...props}
      insurer={row.previous_insurer}
      policyNumber={row.previous_policy_number}
      values={{
        ...vehicleValues(row),
        'Vehicle Class': VEHICLE_CLASSES[row.vehicle_class ?? -1],
        'Last Year Premium': premium ? `₹ ${retunAmountForamte(premium)}` : '',
      }}
    />
  );
});

export const HealthCard = memo(function HealthCard(props: RenewalCardProps<HealthRenewalRow>) {
  const { row } = props;
  return (
    <RenewalCard
      {...props}
      insurer={row.insurer_name}
      policyNumber={row.policy_no}
      values={{
        'Customer Name': row.proposer_name,
        'Plan Name': row.plan_name,
        'Sum Insured': `₹ ${row.sum_insured ?? ''}`,
        'Due Date': writeDue(row.due_date),
      }}
    />
  );
});

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 10, marginLeft: -4 },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  renew: { flex: 1, marginLeft: 'auto', maxWidth: 170 },
});
