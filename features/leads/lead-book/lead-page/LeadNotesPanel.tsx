import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { RetryNote } from '../../../../components/kit/RetryNote';
import { useLoad } from '../../../../components/kit/useLoad';
import { useSubmit } from '../../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../../components/kit/ZVActivityIndicator';
import { ZVImage } from '../../../../components/kit/ZVImage';
import { ZVText } from '../../../../components/kit/ZVText';
import { EmptyFolder } from '../../../../components/pictures/EmptyFolder';
import { colors } from '../../../../config/colors';
import { fonts } from '../../../../config/fonts';
import { TextInput } from '../../../../platform/Text';
import { useAppDispatch } from '../../../../store';
import { writeDay } from '../../../../utils/dates';
import { readRows } from '../../../../utils/rows';
import { heightScale } from '../../../../utils/scale';
import { getNotes, setNotes } from '../../actions/leads';
import type { LeadNote } from '../../slices/leadsV2';

const dayOf = (note: LeadNote | undefined) => writeDay(note?.created_at, 'DD MMM YYYY');

/** A note, under its date where that is another one than the note's above. */
const NoteTile = ({ note, above }: { note: LeadNote; above?: LeadNote }) => (
  <>
    {(!above || dayOf(above) !== dayOf(note)) && (
      <ZVText size="small" color={colors.hintColor} style={styles.day}>
        {dayOf(note)}
      </ZVText>
    )}
    <View style={styles.note}>
      <ZVText>{note.notes_content}</ZVText>
      <ZVText size="small" color={colors.hintColor} style={styles.time}>
        {writeDay(note.created_at, 'hh:mm A')}
      </ZVText>
    </View>
  </>
);

/** What the partner has noted about a lead, the newest at the bottom. */
export function LeadNotesPanel({ leadId }: { leadId: number }) {
  const dispatch = useAppDispatch();
  const { reply, setReply, hasFailed, reload } = useLoad(() => dispatch(getNotes(leadId)));
  const notes = readRows<LeadNote>(reply).reverse();
  const [text, setText] = useState('');
  const list = useRef<ScrollView>(null);
  const showNewest = () => list.current?.scrollToEnd({ animated: false });

  const { submit, isSubmitting } = useSubmit(async () => {
    const saved = await dispatch(setNotes({ notes_content: text, partner_lead: leadId }));
    if (saved === undefined) return;
    setText((now) => (now === text ? '' : now));
    const note = { notes_content: text, created_at: new Date().toISOString() };
    setReply((known) => [note, ...readRows<LeadNote>(known)]);
    reload();
  });

  return (
    <View style={styles.panel}>
      <ZVActivityIndicator isLoading={isSubmitting} />
      <ZVText accessibilityRole="header" fontType="bold" color={colors.white} style={styles.header}>
        Add Notes
      </ZVText>
      {hasFailed && <RetryNote text="The notes did not load." onPress={reload} />}
      <ScrollView
        ref={list}
        nestedScrollEnabled
        onContentSizeChange={showNewest}
        onLayout={showNewest}
        contentContainerStyle={styles.notes}
      >
        {notes.map((note, index) => (
          <NoteTile key={index} note={note} above={notes[index - 1]} />
        ))}
        {reply && notes.length === 0 && (
          <View style={styles.empty}>
            <EmptyFolder size={120} />
          </View>
        )}
      </ScrollView>
      <View style={styles.entry}>
        <TextInput
          accessibilityLabel="Note"
          value={text}
          onChangeText={setText}
          placeholder="Type somthing here..."
          placeholderTextColor={colors.hintColor}
          style={styles.input}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Send note"
          disabled={!text}
          onPress={submit}
          style={({ pressed }) => [styles.send, !text && styles.inactive, pressed && styles.pressed]}
        >
          <ZVImage name="send" size={20} color={colors.white} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: heightScale(300),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#D3DFFF',
    backgroundColor: colors.white,
  },
  header: { padding: 12, backgroundColor: colors.accent },
  notes: { flexGrow: 1, justifyContent: 'flex-end', padding: 12, gap: 8 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  day: { textAlign: 'center' },
  note: { padding: 10, borderRadius: 10, backgroundColor: '#F2F6FF' },
  time: { textAlign: 'right' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '#aaaaaa',
    fontFamily: fonts.montserratRegular,
    color: colors.black,
  },
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  inactive: { backgroundColor: '#C2C2C2' },
  pressed: { opacity: 0.6 },
});
