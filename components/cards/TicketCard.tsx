import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { writeMoment } from '../../utils/dates';
import { text } from '../../utils/strings';
import { TextLink } from '../kit/TextLink';
import { ZVText } from '../kit/ZVText';
import { Cells, ListCard, Rule } from './ListCard';

type Props = {
  /** In capitals, above the title. */
  queue?: string;
  title?: string;
  transaction_date?: string;
  created?: string;
  values: Record<string, string | number | undefined>;
  onViewDetails: () => void;
};

/** A ticket in a list, and the way to what became of it. */
export const TicketCard = ({ queue, title, transaction_date, created, values, onViewDetails }: Props) => (
  <ListCard>
    <ZVText size="small" fontType="bold" color={colors.accent}>
      {text(queue).toUpperCase()}
    </ZVText>
    {!!title && <ZVText fontType="bold">{title}</ZVText>}
    <ZVText size="small" color={colors.hintColor}>
      {writeMoment(transaction_date)}
    </ZVText>
    <Rule />
    <Cells values={values} />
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
      <TextLink label="View Details" color={colors.primary} onPress={onViewDetails} />
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  received: { flex: 1, gap: 2 },
});
