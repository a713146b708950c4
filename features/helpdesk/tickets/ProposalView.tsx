import { StyleSheet, View } from 'react-native';

import { Cell, Cells, ListCard, Rule } from '../../../components/cards/ListCard';
import { Icon } from '../../../components/kit/Icon';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import type { IconName } from '../../../components/pictures/IconDisc';
import { InsurerMark } from '../../../components/pictures/InsurerMark';
import { colors } from '../../../config/colors';
import { dateformat } from '../../../utils/dates';
import { toTitleCase } from '../../../utils/strings';
import type { RecentProposalRecord } from '../../transactions/slices/rows';

type Props = RecentProposalRecord & {
  /** A link on the card, and what it opens. */
  viewDetails?: string;
  onPress?: () => void;
};

const Moment = ({ icon, text }: { icon: IconName; text: string }) => (
  <>
    <Icon name={icon} size={16} color={colors.primary} />
    <ZVText size="small" fontType="medium">
      {text}
    </ZVText>
  </>
);

/** A proposal that was paid a short while ago. */
export function ProposalView(props: Props) {
  const { id, insurer, customer, vehicle, premium_payable, payment_date, viewDetails, onPress } = props;
  const paid = new Date(payment_date ?? NaN);
  const name = [customer?.first_name, customer?.last_name].filter(Boolean).map(toTitleCase).join(' ');
  return (
    <ListCard>
      <View style={styles.row}>
        <View style={styles.half}>
          <InsurerMark name={insurer} />
        </View>
        <Cell label="Proposal ID" value={id} />
      </View>
      <Rule />
      <Cells
        values={{
          Name: name,
          'Vehicle Name': vehicle?.short_name,
          'Email Id': customer?.email,
          'Premium :': `₹ ${premium_payable || 0}`,
        }}
      />
      <Rule />
      <ZVText size="small" fontType="medium" color={colors.hintColor}>
        Date & Time
      </ZVText>
      <View style={styles.row}>
        <Moment icon="event" text={dateformat(paid, 'MMM dd, yyyy')} />
        <Moment icon="schedule" text={dateformat(paid, 'hh:mm z')} />
        {viewDetails && onPress && (
          <View style={styles.link}>
            <TextLink label={viewDetails} color={colors.primary} onPress={onPress} />
          </View>
        )}
      </View>
    </ListCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  half: { width: '50%', marginRight: -6 },
  link: { marginLeft: 'auto' },
});
