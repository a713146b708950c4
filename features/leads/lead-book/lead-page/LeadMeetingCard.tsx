import { StyleSheet, View } from 'react-native';

import { CardView } from '../../../../components/cards/CardView';
import { Cells, Rule } from '../../../../components/cards/ListCard';
import { TextLink } from '../../../../components/kit/TextLink';
import { ZVImage } from '../../../../components/kit/ZVImage';
import { ZVText } from '../../../../components/kit/ZVText';
import { colors } from '../../../../config/colors';
import { writeDay } from '../../../../utils/dates';
import type { LeadMeeting } from '../../slices/leadsV2';
import { getObjFromId } from '../vocabularies';
import { MeetingTypeIcon } from './MeetingTypeIcon';
import { MEETING_LOOKS, MEETING_TYPE } from './meetingTypes';

type Props = { meeting: LeadMeeting; onEditMeeting?: () => void };

/** A meeting with a lead; one that is still to come can be changed. */
export function LeadMeetingCard({ meeting, onEditMeeting }: Props) {
  const look = getObjFromId(meeting.meeting_type ?? MEETING_TYPE.onCall, MEETING_LOOKS);
  const { ink, icon } = look ?? MEETING_LOOKS[1];
  return (
    <CardView boderColor={ink} image={<ZVImage name={icon} size={110} color="#F3F6FF" />}>
      <View style={styles.card}>
        <View style={styles.head}>
          {look && <MeetingTypeIcon look={look} />}
          <ZVText fontType="bold" color={ink} style={styles.type}>
            {look?.label}
          </ZVText>
          <View>
            <ZVText fontType="medium" style={styles.time}>
              {writeDay(meeting.meeting_datetime, 'hh:mm A')}
            </ZVText>
            <ZVText size="small" style={styles.time}>
              {writeDay(meeting.meeting_datetime, 'DD MMM YYYY')}
            </ZVText>
          </View>
        </View>
        <Cells
          values={{
            'Customer Name': meeting.customer_name,
            'Contact No.': meeting.customer_mobile,
            Address: meeting.meeting_address,
            'Meeting Agenda': meeting.meeting_agenda,
          }}
        />
        {onEditMeeting && (
          <>
            <Rule />
            <View style={styles.edit}>
              <ZVImage name="edit" size={16} color={colors.inspectionBlue} />
              <TextLink label="Edit Meeting" onPress={onEditMeeting} />
            </View>
          </>
        )}
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
  type: { flex: 1 },
  time: { textAlign: 'right' },
  edit: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
