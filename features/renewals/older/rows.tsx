import dayjs from 'dayjs';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Line, ListCard, Rule } from '../../../components/cards/ListCard';
import { HeaderButton } from '../../../components/header/HeaderButton';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import { toTitleCase } from '../../../utils/strings';
import { currencyFormatter } from '../../../utils/validators';
import type { LegacyHealthRenewal, LegacyLifeRenewal, LegacyMotorRenewal, OlderLinks } from '../slices/leads';
import type { RenewalActions } from './renewalActions';
import { SolidButton } from './rowButtons';

/** The nearer a renewal, the warmer its colour. Days count, not the time of day. */
export function RenewalDueColour(due?: string | null) {
  const days = dayjs(due).startOf('day').diff(dayjs().startOf('day'), 'day');
  if (days >= 21) return '#69e2ae';
  return days >= 8 ? '#f99911' : '#f95f5f';
}

const writeDate = (day?: string | null) => writeDay(day, 'YYYY-MMM-DD');

const DueLine = ({ label, day }: { label: string; day?: string | null }) => (
  <Line label={label} value={writeDate(day)} color={RenewalDueColour(day)} />
);

type RowProps<Row extends OlderLinks> = { row: Row; actions: RenewalActions<Row> };
type FrameProps<Row extends OlderLinks> = RowProps<Row> & { heading?: string; children: ReactNode };

/** The frame of a renewal that can be shared, read about and renewed, as far as it has links. */
function RenewalFrame<Row extends OlderLinks>({ row, actions, heading, children }: FrameProps<Row>) {
  const renewColour = actions.hasLink(row) ? colors.primary : colors.inActiveButton;
  const noticeColour = row.renewal_notice?.length ? colors.inspectionBlue : colors.inActiveButton;
  return (
    <ListCard>
      <View style={styles.head}>
        <ZVText fontType="bold" style={styles.heading}>
          {heading}
        </ZVText>
        <HeaderButton icon="share" label="Share" size={20} onPress={() => actions.onShare(row)} />
      </View>
      <Rule />
      {children}
      <Rule />
      <View style={styles.buttons}>
        {!!row.renewal_notice && (
          <SolidButton
            value="Renewal Notice"
            buttonBackground={noticeColour}
            onPress={() => actions.onRenewal(row)}
          />
        )}
        <SolidButton value="Renew Now" buttonBackground={renewColour} onPress={() => actions.onPress(row)} />
      </View>
    </ListCard>
  );
}

export const HealthRenewalsView = memo(function HealthRenewalsView(props: RowProps<LegacyHealthRenewal>) {
  const { row } = props;
  return (
    <RenewalFrame {...props} heading={row.pyp ? `Policy No.  ${row.pyp}` : ''}>
      <Line label="Plan Name:" value={row.plan_name} />
      <DueLine label="Policy Due On:" day={row.due_date} />
      <Line label="Customer Name:" value={row.proposer_name} />
      <Line label="Customer Mobile:" value={row.proposer_mobileno} />
      <Line label="Insurer Name:" value={row.insurer_name} />
    </RenewalFrame>
  );
});

export const RenewalsView = memo(function RenewalsView(props: RowProps<LegacyMotorRenewal>) {
  const { row } = props;
  const { customer } = row;
  return (
    <RenewalFrame {...props} heading={`Policy No : ${row.previous_policy_number ?? ''}`}>
      <Line label="Reg No:" value={row.registrationno} />
      <DueLine label="Due Date:" day={row.previous_policy_enddate} />
      <Line label="Last Trans.On:" value={writeDate(row.last_transaction)} />
      <Line label="Vehicle Class:" value={row.vehicle_class === 0 ? 'Four Wheeler' : 'Two Wheeler'} />
      <Line label="Name:" value={customer && `${customer.first_name ?? ''} ${customer.last_name ?? ''}`} />
      <Line label="Mobile No:" value={customer?.mobile} />
      <Line label="Insurer Name:" value={row.previous_insurer} />
    </RenewalFrame>
  );
});

const rupees = (amount?: number | string | null) => amount && `₹\u00a0${currencyFormatter(amount)}`;
/** Only what there is, so that nothing hangs on a stroke. */
const join = (parts: unknown[], stroke: string) => parts.filter(Boolean).join(stroke);

export const LifeRenewalsView = memo(function LifeRenewalsView({ row }: { row: LegacyLifeRenewal }) {
  const { renewal_due_date: due, installment_due: count, renewal_mode: mode } = row;
  const premium = join([rupees(row.gross_premium), count && `${count} installments`], '/ \n');
  return (
    <ListCard>
      <Line label="Policy Number:" value={row.policy_number} />
      {due === null ? (
        <Line label="Policy Due Date:" value="NA" color={colors.hintColor} />
      ) : (
        <DueLine label="Policy Due Date:" day={due} />
      )}
      <Line label="Gross Premium / Installment Due :" value={premium} />
      <Line label={'Sum Assured/\nMaturity Amount:'} value={rupees(row.total_benefit) || ''} />
      <Line label="Policy Status:" value={row.policy_status} />
      <Line label="Plan Name:" value={row.plan_name} />
      <Line label={'Customer Name/\nMobile Number:'} value={join([row.customer_name, row.mobile_no], '/ ')} />
      {!!mode && (
        <>
          <Rule />
          <View style={styles.tag}>
            <ZVText size="small" fontType="bold" color={colors.white}>
              {toTitleCase(mode)}
            </ZVText>
          </View>
        </>
      )}
    </ListCard>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginVertical: -8, marginRight: -10 },
  heading: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  tag: {
    alignSelf: 'flex-start',
    minWidth: 60,
    minHeight: 21,
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: colors.lightgray,
  },
});
