import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlainEmptyMessage } from '../../../../components/kit/PlainEmptyMessage';
import { RetryNote } from '../../../../components/kit/RetryNote';
import { useLoad } from '../../../../components/kit/useLoad';
import { ZVActivityIndicator } from '../../../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../../components/kit/ZVTouchButton';
import { EmptyFolder } from '../../../../components/pictures/EmptyFolder';
import { TabBar } from '../../../../components/search/TabBar';
import { colors } from '../../../../config/colors';
import { KeyboardScroll } from '../../../../platform/KeyboardScroll';
import { useAppDispatch } from '../../../../store';
import { useAction } from '../../../../store/listen';
import { navigate } from '../../../../utils/navigation';
import { readRows } from '../../../../utils/rows';
import { getMeeting } from '../../actions/leads';
import type { CrmLead, LeadMeeting } from '../../slices/leadsV2';
import { LeadDetailCard } from './LeadDetailCard';
import { LeadMeetingCard } from './LeadMeetingCard';
import { LeadNotesPanel } from './LeadNotesPanel';

const TAB_DATA = [
  { id: 1, title: 'Upcoming Meetings' },
  { id: 2, title: 'Past Meetings' },
];
const [UPCOMING] = TAB_DATA;

const schedule = (preFilled: CrmLead | LeadMeeting) => navigate('ScheduleMeeting', { preFilled });

function Meetings({ lead }: { lead: CrmLead }) {
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState(UPCOMING);
  const { reply: meetings, isLoading, hasFailed, reload } = useLoad(() => dispatch(getMeeting(lead.id)));
  useAction('SCHEDULE_MEETING', reload);

  const isUpcoming = tab === UPCOMING;
  const shown = readRows<LeadMeeting>(isUpcoming ? meetings?.future_meetings : meetings?.past_meetings);
  return (
    <>
      <ZVActivityIndicator isLoading={isLoading && !meetings} />
      <TabBar
        tabData={TAB_DATA}
        onChange={setTab}
        textContainerStyle={styles.tab}
        selectedStyle={styles.chosen}
        selectedTextStyle={styles.chosenText}
      />
      {hasFailed && <RetryNote text="The meetings did not load." onPress={reload} />}
      {shown.map((meeting, index) => (
        <LeadMeetingCard
          key={index}
          meeting={meeting}
          onEditMeeting={isUpcoming ? () => schedule(meeting) : undefined}
        />
      ))}
      {!isLoading && !hasFailed && shown.length === 0 && (
        <View style={styles.empty}>
          <EmptyFolder size={140} />
          <ZVText>{`There are no ${isUpcoming ? 'upcoming' : 'past'} meetings.`}</ZVText>
          {isUpcoming && (
            <ZVTouchButton value="Schedule Meeting" leftIcon="event" onPress={() => schedule(lead)} />
          )}
        </View>
      )}
    </>
  );
}

/** A lead with the partner's notes and meetings. */
export function LeadDetail() {
  const { preFilled: lead } =
    useRoute<RouteProp<{ LeadDetail: { preFilled?: CrmLead } | undefined }>>().params ?? {};
  if (!lead?.id) return <PlainEmptyMessage />;
  return (
    <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <LeadDetailCard lead={lead} />
      <LeadNotesPanel leadId={lead.id} />
      <Meetings lead={lead} />
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: 14, gap: 16 },
  tab: { borderRadius: 0, borderBottomWidth: 1, borderColor: '#C2C2C2' },
  chosen: { borderBottomWidth: 3, borderColor: colors.primary, backgroundColor: 'transparent' },
  chosenText: { color: colors.textColor },
  empty: { alignItems: 'center', gap: 10 },
});
