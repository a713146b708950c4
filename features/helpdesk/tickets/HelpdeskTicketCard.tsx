import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cells, ListCard, Rule } from '../../../components/cards/ListCard';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { writeMoment } from '../../../utils/dates';
import { navigate } from '../../../utils/navigation';
import type { HelpdeskTicket } from '../../transactions/slices/rows';

type Props = {
  item: HelpdeskTicket;
  /** The list that it stands in. */
  tag?: number;
};

/** A ticket of the partner, and the way to what became of it. */
export const HelpdeskTicketCard = memo(function HelpdeskTicketCard({ item, tag }: Props) {
  const { id, queue, title, transaction_date, assigned_to, created } = item;
  return (
    <ListCard>
      <ZVText size="small" fontType="bold" color={colors.accent}>
        {queue?.toUpperCase()}
      </ZVText>
      <ZVText fontType="bold">{title}</ZVText>
      <ZVText size="small" color={colors.hintColor}>
        {writeMoment(transaction_date)}
      </ZVText>
      <Rule />
      <Cells values={{ 'Service Request ID': id, 'Assigned To': assigned_to }} />
      <Rule />
      <View style={styles.row}>
        <View style={styles.received}>
          <ZVText size="small" fontType="medium" color={colors.hintColor}>
            Request Received On
          </ZVText>
          <ZVText size="small" fontType="medium">
            {writeMoment(created)}
          </ZVText>
        </View>
        <TextLink
          label="View Details"
          color={colors.primary}
          onPress={() => navigate('RequestDetails', { item, tag })}
        />
      </View>
    </ListCard>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  received: { flex: 1, gap: 2 },
});
