import { type RouteProp, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { TextBox } from '../../../../components/kit/TextBox';
import { useSubmit } from '../../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../../components/kit/ZVTouchButton';
import { KeyboardScroll } from '../../../../platform/KeyboardScroll';
import { useAppDispatch } from '../../../../store';
import { useOwnScreen } from '../../../../utils/navigation';
import { scheduleMeeting } from '../../actions/leads';
import type { CrmLead, LeadMeeting } from '../../slices/leadsV2';
import { DateTimeSelector } from './DateTimeSelector';
import { MeetingSelector } from './MeetingSelector';
import { MEETING_TYPE } from './meetingTypes';

/** A lead to meet, or a meeting to change. */
type Given = Partial<Pick<CrmLead, 'id'> & LeadMeeting>;

function readTime(text: string | undefined) {
  const time = dayjs(text);
  return text && time.isValid() ? time.toDate() : undefined;
}

export function ScheduleMeeting() {
  const { preFilled = {} } =
    useRoute<RouteProp<{ ScheduleMeeting: { preFilled?: Given } | undefined }>>().params ?? {};
  const dispatch = useAppDispatch();
  const screen = useOwnScreen();
  const [time, setTime] = useState(() => readTime(preFilled.meeting_datetime));
  const [form, setForm] = useState({
    meeting_address: preFilled.meeting_address ?? '',
    meeting_agenda: preFilled.meeting_agenda ?? '',
    meeting_type: preFilled.meeting_type ?? MEETING_TYPE.onCall,
  });
  const change = (fields: Partial<typeof form>) => setForm((old) => ({ ...old, ...fields }));
  const { meeting_id, leads_id = preFilled.id } = preFilled;

  const { submit, isSubmitting } = useSubmit(async () => {
    const meeting = {
      ...form,
      meeting_datetime: time!.toISOString(),
      leads_id,
      ...(meeting_id && { meeting_id }),
    };
    // The service may well answer with null.
    if ((await dispatch(scheduleMeeting(meeting))) !== undefined) screen.close();
  });

  return (
    <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <ZVActivityIndicator isLoading={isSubmitting} />
      <TextBox header="Customer Name" isEdit={false} value={preFilled.customer_name} />
      <DateTimeSelector
        header="Meeting Date & Time"
        placeholder="Enter Date & Time"
        value={time}
        onChange={setTime}
      />
      <TextBox header="Contact Number" isEdit={false} value={preFilled.mobile || preFilled.customer_mobile} />
      <TextBox
        header="Meeting Agenda"
        placeholder="Enter Agenda"
        value={form.meeting_agenda}
        onChangeText={(meeting_agenda) => change({ meeting_agenda })}
      />
      <MeetingSelector value={form.meeting_type} onChange={(meeting_type) => change({ meeting_type })} />
      <TextBox
        header="Meeting Address"
        placeholder="Enter Address"
        maxLength={256}
        value={form.meeting_address}
        onChangeText={(meeting_address) => change({ meeting_address })}
        textinputProps={{ multiline: true }}
        textinputStyles={styles.address}
      />
      <ZVTouchButton
        value="Submit"
        active={!!(leads_id && time && form.meeting_type && form.meeting_agenda && form.meeting_address)}
        onPress={submit}
      />
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 8 },
  address: { height: 100, paddingTop: 12, textAlignVertical: 'top' },
});
