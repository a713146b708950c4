import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Cell, hasLongWord, ListCard, Rule } from '../../../components/cards/ListCard';
import { Icon } from '../../../components/kit/Icon';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { downloadFile } from '../../../services/downloads';
import { headerTitle } from '../../../utils/labels';
import { readRows } from '../../../utils/rows';
import type { PolicyIssuanceTicket, TicketFollowup } from '../slices/records';

type Props = {
  ticket: PolicyIssuanceTicket;
  /** What stands under the registration number, and under which label. */
  label: string;
  value?: string;
  /** Offers the policy itself once it is issued. */
  hasDownload?: boolean;
  onViewDetails: (ticket: PolicyIssuanceTicket) => void;
};

const Side = ({ children }: { children: ReactNode }) => <View style={styles.side}>{children}</View>;

/** A request to the back office and how far it has come. */
export const PolicyRequestCard = memo(function PolicyRequestCard(props: Props) {
  const { ticket, label, value, hasDownload, onViewDetails } = props;
  const isNew = ticket.business_type === 1;
  const number = isNew ? ticket.chassis_number : ticket.registration_number;
  const last = readRows<TicketFollowup>(ticket.followups).at(-1);
  const status = last?.followup_title ?? '';
  const policy = hasDownload && status === 'Policy Issued' && last?.attached_attachments?.[0]?.file;
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        onPress={() => onViewDetails(ticket)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <ListCard>
          <View style={styles.top}>
            <Cell
              label={isNew ? 'Chassis No.' : 'Registration No.'}
              value={number}
              isWide={hasLongWord(number)}
            />
            <Side>
              <ZVText size="small" fontType="medium" color={colors.hintColor}>
                Status
              </ZVText>
              <ZVText fontType="medium" color={headerTitle(status)} style={!!policy && styles.beside}>
                {status}
              </ZVText>
            </Side>
          </View>
          <Rule />
          <View style={styles.line}>
            <Cell label={label} value={value} isWide={hasLongWord(value)} />
            <Side>
              <ZVText fontType="bold" color={colors.primary} style={styles.details}>
                View Details
              </ZVText>
            </Side>
          </View>
        </ListCard>
      </Pressable>
      {!!policy && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Download policy"
          onPress={() => void downloadFile(policy)}
          style={styles.download}
        >
          <Icon name="file-download" size={24} color={colors.primary} />
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  top: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  side: { width: '50%', gap: 2 },
  beside: { paddingRight: 34 },
  details: { paddingVertical: 4 },
  // Beside the card's own button, not inside it: a screen reader finds both.
  download: {
    position: 'absolute',
    top: 14,
    right: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
