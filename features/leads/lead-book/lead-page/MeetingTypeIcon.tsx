import { StyleSheet } from 'react-native';

import { ZVImage } from '../../../../components/kit/ZVImage';
import { colors } from '../../../../config/colors';
import { Gradient } from '../../../../platform/Gradient';
import type { MEETING_LOOKS } from './meetingTypes';

type Props = { look: (typeof MEETING_LOOKS)[number]; isWhite?: boolean };

/** A kind of meeting on a disc in its colours, or on a white one where these lie around it. */
export const MeetingTypeIcon = ({ look, isWhite = false }: Props) => (
  <Gradient colors={isWhite ? [colors.white, colors.white] : look.gradient} style={styles.disc}>
    <ZVImage name={look.icon} size={18} color={isWhite ? look.ink : colors.white} />
  </Gradient>
);

const styles = StyleSheet.create({
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
