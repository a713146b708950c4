import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { followTile, type QueryTile, QueryTiles, tileColors } from '../../components/cards/QueryTiles';
import { ZVText } from '../../components/kit/ZVText';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { reportEvent } from '../../services/reportEvent';
import { TicketQueue } from '../helpdesk/actions/tickets';

const { orange, blue, green } = tileColors;

const kinds = [
  { title: 'Quotation Request', ...blue, event: Events.OFFLINE_REQUEST, screen: 'OfflineHome' },
  {
    title: 'Direct Payment Request',
    ...orange,
    event: Events.OFFLINE_PAYMENT_LINK_REQUEST,
    screen: 'DirectPaymentScreen',
  },
  { title: 'Inwarding Request', ...green, event: Events.OFFLINE_INWARDING_REQUEST, screen: 'Inwarding' },
];

/** The ways to what the back office does by hand. */
export const OfflineMain = () => (
  <ScrollView style={styles.screen} contentContainerStyle={[styles.content, styles.list]}>
    {kinds.map((kind) => (
      <Pressable
        key={kind.title}
        accessibilityRole="button"
        onPress={() => followTile(kind)}
        style={({ pressed }) => [styles.button, { borderColor: kind.color }, pressed && styles.pressed]}
      >
        <ZVText size="large" fontType="bold" style={styles.title}>
          {kind.title}
        </ZVText>
      </Pressable>
    ))}
  </ScrollView>
);

// The events are named after tiles of the help desk; reports count on these names.

const quotations: QueryTile[] = [
  {
    title: 'Raise Quotation Request',
    icon: 'request-quote',
    ...orange,
    event: Events.HELPDESK_ENDORSEMENT,
    screen: 'OfflineRaiseRequest',
  },
  {
    title: 'Show Open Requests',
    icon: 'folder-open',
    ...blue,
    event: Events.HELPDESK_POLICY_NOT_ISSUSED,
    screen: 'ShowOpenRequest',
  },
  {
    title: 'Show Resolved Requests',
    icon: 'fact-check',
    ...green,
    event: Events.HELPDESK_PAYOUT_ISSUE,
    screen: 'ShowResolveRequest',
  },
];

export const OfflineHome = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <QueryTiles heading="Select your query" tiles={quotations} />
  </ScrollView>
);

const directPayments: QueryTile[] = [
  {
    title: 'Raise New Request',
    icon: 'post-add',
    ...orange,
    event: Events.HELPDESK_CLAIMS,
    screen: 'PolicyIssuance',
  },
  {
    title: 'Show Open Requests',
    icon: 'folder-open',
    ...blue,
    event: Events.HELPDESK_ENDORSEMENT,
    screen: 'ShowOpenRequestDirectPayment',
  },
  {
    title: 'Show Closed Requests',
    icon: 'fact-check',
    ...green,
    event: Events.HELPDESK_POLICY_NOT_ISSUSED,
    screen: 'ShowResolveRequestDirectPayment',
    data: { queue: TicketQueue.PAYMENT_DEDUCTED, title: 'Show Closed Requests' },
  },
];

export function DirectPaymentScreen() {
  useEffect(() => reportEvent(Events.HELPDESK_SCREEN), []);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <QueryTiles tiles={directPayments} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F1F5FB' },
  content: { padding: 14 },
  list: { gap: 14 },
  button: {
    minHeight: 72,
    padding: 14,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  pressed: { opacity: 0.6 },
  title: { textAlign: 'center' },
});
