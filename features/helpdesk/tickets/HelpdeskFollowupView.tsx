import { StyleSheet, View } from 'react-native';

import { Rule } from '../../../components/cards/ListCard';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import { readRows } from '../../../components/list/pager';
import { colors } from '../../../config/colors';
import { writeMoment } from '../../../utils/dates';
import type { HelpdeskTicket } from '../../transactions/slices/rows';

export type Followup = NonNullable<HelpdeskTicket['followups']>[number];
type Props = Followup & { isResolved: boolean; onPressDownload: (file?: string) => void };

/** A step in the course of a ticket. */
export const HelpdeskFollowupView = (props: Props) => {
  const { title, comment, date, attachments, isResolved, onPressDownload } = props;
  return (
    <View style={styles.step}>
      <View style={styles.marker} />
      <View style={styles.text}>
        <ZVText fontType="medium">
          {'Request status: '}
          <ZVText fontType="medium" color={isResolved ? '#20C374' : '#FF943D'}>
            {title}
          </ZVText>
        </ZVText>
        <Rule />
        {!!comment && <ZVText size="small">{comment}</ZVText>}
        <ZVText size="small" color={colors.hintColor}>
          {writeMoment(date)}
        </ZVText>
        {readRows<{ file?: string }>(attachments).map(({ file }, i) => (
          <View key={i} style={styles.document}>
            <ZVText size="small">Documents Attached</ZVText>
            <TextLink label="Download" onPress={() => onPressDownload(file)} />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 10 },
  marker: {
    width: 14,
    height: 14,
    marginTop: 3,
    borderWidth: 3,
    borderRadius: 7,
    borderColor: colors.primary,
  },
  text: { flex: 1 },
  document: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
