import dayjs from 'dayjs';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Cell, ListCard, Rule } from '../../../components/cards/ListCard';
import { type GlyphName, ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { getDateOrdinal } from '../../../utils/dates';
import { queryType } from '../../../utils/labels';
import { navigate } from '../../../utils/navigation';
import { capitalizeFirst } from '../../../utils/strings';
import type { AdvisorCase } from '../slices/advisor';
import type { SheetKind } from './CaseSheet';
import { TEAL } from './teal';

/** Without a kind of sheet the service is asked to call back. */
type Action = { label: string; icon: GlyphName; event: string; sheet?: SheetKind };
const actions: Action[] = [
  { label: 'Call Back', icon: 'phone-callback', event: Events.ADVISOR_CALL },
  { label: 'Add Notes', icon: 'note-add', event: Events.ADVISOR_ADDNOTES, sheet: 'Notes' },
  { label: 'Add Remarks', icon: 'rate-review', event: Events.ADVISOR_ADDREMARKS, sheet: 'Remarks' },
  {
    label: 'Cancel Call',
    icon: 'phone-disabled',
    event: Events.ADVISOR_CANCEL,
    sheet: 'Cancellation Reasons',
  },
];

function writeMoment(date?: string) {
  const moment = dayjs(date);
  if (!date || !moment.isValid()) return date;
  return `${moment.format('MMM')} ${getDateOrdinal(moment.toDate())} ${moment.format('YYYY, h:mm a')}`;
}

function remarkPress({ call_details, partner_name }: AdvisorCase) {
  ZVFirebase.shootEvent(Events.ADVISOR_REMARKS);
  navigate('ChatScreen', { data: call_details, partner_name });
}

type Props = { row: AdvisorCase; onAction: (row: AdvisorCase, sheet?: SheetKind) => void };

/** A customer's question, and what the partner can do about it. */
export const CaseCard = memo(function CaseCard({ row, onAction }: Props) {
  const isClosed = row.status === 'closed';
  return (
    <ListCard>
      <View style={styles.row}>
        <ZVText size="small" fontType="medium" style={styles.fill}>
          {writeMoment(row.date)}
        </ZVText>
        <ZVImage name="schedule" size={16} color={colors.adviserStatus} />
        <ZVText size="small" fontType="medium" color={colors.adviserStatus}>
          {capitalizeFirst(row.status)}
        </ZVText>
      </View>
      <Rule />
      <View style={styles.cells}>
        <Cell isWide label="Customer Details" value={row.customer_name} />
        <View style={styles.row}>
          <Cell label="Remarks" value={row.remark} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Call history, ${row.call_count ?? 0}`}
            onPress={() => remarkPress(row)}
            style={({ pressed }) => [styles.history, pressed && styles.pressed]}
          >
            <ZVImage name="history" size={28} color={colors.textColor} />
            <View style={styles.badge}>
              <ZVText size="small" fontType="bold" color={colors.white}>
                {row.call_count ?? 0}
              </ZVText>
            </View>
          </Pressable>
        </View>
        <Cell isWide label="Query Type" value={queryType(row.product_code)} />
      </View>
      <Rule />
      <View style={styles.actions}>
        {actions.map(({ label, icon, event, sheet }) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            accessibilityLabel={label}
            disabled={isClosed}
            onPress={() => {
              ZVFirebase.shootEvent(event);
              onAction(row, sheet);
            }}
            style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          >
            <ZVImage name={icon} color={isClosed ? INACTIVE : TEAL} />
            <ZVText size="small" fontType="medium" color={isClosed ? INACTIVE : null} style={styles.label}>
              {label}
            </ZVText>
          </Pressable>
        ))}
      </View>
    </ListCard>
  );
});

const INACTIVE = '#b9b9b9';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  cells: { gap: 10 },
  history: { width: 48, height: 44, marginLeft: 'auto', alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEAL,
  },
  actions: { flexDirection: 'row', gap: 4 },
  action: { flex: 1, minHeight: 44, alignItems: 'center', gap: 4 },
  label: { textAlign: 'center' },
  pressed: { opacity: 0.6 },
});
