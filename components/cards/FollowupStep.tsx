import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { downloadFile } from '../../services/downloads';
import { writeMoment } from '../../utils/dates';
import { TextLink } from '../kit/TextLink';
import { ZVText } from '../kit/ZVText';
import { Rule } from './ListCard';

export type Step = {
  title?: string;
  comment?: string;
  date?: string;
  files: { file?: string }[];
};
type Props = Step & {
  /** Stands before the title. */
  label: string;
  isResolved: boolean;
};

/** A step in the course of a ticket. */
export const FollowupStep = ({ label, title, comment, date, files, isResolved }: Props) => (
  <View style={styles.step}>
    <View style={styles.marker} />
    <View style={styles.text}>
      <ZVText fontType="medium">
        {`${label} `}
        <ZVText fontType="medium" color={isResolved ? '#20C374' : '#FF943D'}>
          {title}
        </ZVText>
      </ZVText>
      <Rule />
      {!!comment && <ZVText size="small">{comment}</ZVText>}
      <ZVText size="small" color={colors.hintColor}>
        {writeMoment(date)}
      </ZVText>
      {files.map(({ file }, i) => (
        <View key={i} style={styles.document}>
          <ZVText size="small">Documents Attached</ZVText>
          <TextLink label="Download" onPress={() => void downloadFile(file)} />
        </View>
      ))}
    </View>
  </View>
);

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
