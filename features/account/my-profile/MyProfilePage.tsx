/*
 * Shows the partner's records in folds, loads them on opening and sends him to the screens where
 * he can correct them. The folds come as data from `sections`; the page hands them the records
 * from the store and adds the analytics events, the open state and the right to edit. All folds
 * share one `openTitle`, so opening one closes the other. The photo and the WhatsApp choice are
 * saved from here, the rest on the screens that the page leads to.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { TextLink } from '../../../components/kit/TextLink';
import { useDraft } from '../../../components/kit/useDraft';
import { usePullToRefresh } from '../../../components/kit/usePullToRefresh';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVField } from '../../../components/kit/ZVField';
import { type GlyphName, ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import type { PickedFile } from '../../../platform/pickers';
import { useAppDispatch, useAppSelector } from '../../../store';
import { usePartner } from '../../../store/partner';
import { showModal } from '../../../store/common/plain';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { fetchUserConsentStatus, POS_DOCUMENTS, updateUserConsent } from '../../home/actions/feature';
import { GetBankDetails, GetUserDetails, poyalty_program, updateUserPhoto } from '../actions/profile';
import { isCertified } from '../forms/details';
import { clubRank } from './clubs';
import { ClubStrip } from './ClubStrip';
import { ProfileImage } from './ProfileImage';
import { sections } from './sections';

/**
 * Serves as heading and as the fold's identity in `openTitle`, so no section may bear the same
 * title.
 */
const PREFERENCE = 'Communication Preference ';

/** The partner's records on one page, with the ways to correct them. */
export function MyProfilePage() {
  const dispatch = useAppDispatch();
  const session = usePartner() ?? {};
  // Until the profile has been loaded, the record from the sign-in fills the page.
  const user = useAppSelector((state) => state.app.profile.user.data) ?? session;
  const bank = useAppSelector((state) => state.app.profile.bank.data) ?? {};
  const club = useAppSelector((state) => state.app.profile.final_club);
  // The title of the open fold, or an empty string while all are closed.
  const [openTitle, setOpenTitle] = useState('');
  // Decided by the record of the session, not by the profile that this page loads.
  const mayEdit = !isCertified(session);

  // Returns the promise of the user request alone, so whoever waits for `load` doesn't wait for
  // the club as well.
  const load = () => {
    const partner = dispatch(GetUserDetails());
    void dispatch(poyalty_program(session.unique_code));
    return partner;
  };
  // An effect event sees the current session without being a dependency, so the effect below can
  // run on mount alone and not again whenever the session changes. Consent and bank account are
  // fetched here and aren't part of a pull to refresh.
  const begin = useEffectEvent(() => {
    void dispatch(fetchUserConsentStatus(POS_DOCUMENTS));
    void dispatch(GetBankDetails(session.executive));
    void load();
  });
  useEffect(() => begin(), []);
  const { refreshControl } = usePullToRefresh(load);

  // A failed upload ends here. After a success the user is loaded again, since the page takes the
  // photo from that record. While a photo is on its way, `onEdit` is withheld from `ProfileImage`,
  // which hides the pencil.
  const { submit: sendPhoto, isSubmitting: isSendingPhoto } = useSubmit(async (image: PickedFile) => {
    if (!(await dispatch(updateUserPhoto({ image }, session.id)))) return;
    void dispatch(GetUserDetails({ isBackground: true }));
  });
  // Opens the picker without its document option. The upload starts when the picker calls back
  // with a file; closing it without a choice sends nothing.
  const pickPhoto = () =>
    dispatch(
      showModal('IMAGEPICKER', {
        show: true,
        optionsVisiblity: { document: false },
        onImageSelect: (file: PickedFile) => void sendPhoto(file),
      }),
    );
  // Builds a press handler and does nothing during render. On a press the event is sent first,
  // before the action can lead away from the page.
  const follow = (event: string, action: () => void) => () => {
    ZVFirebase.shootEvent(event);
    action();
  };
  // Works on the state of the moment: the open title closes its fold, another one takes its place.
  const toggle = (title: string) => setOpenTitle((open) => (open === title ? '' : title));

  return (
    <ScrollView refreshControl={refreshControl}>
      <ProfileImage partner={user} club={club} onEdit={mayEdit && !isSendingPhoto ? pickPhoto : undefined} />
      <ClubStrip rank={clubRank(club)} />
      {sections.map(({ title, icon, event, rows, edit }) => (
        <Fold
          key={title}
          title={title}
          icon={icon}
          isOpen={openTitle === title}
          onToggle={follow(event, () => toggle(title))}
          onEdit={
            edit && (mayEdit || !edit.isClosedToCertified)
              ? follow(edit.event, () => navigate(edit.route))
              : undefined
          }
        >
          {rows({ user, bank }, session).map(([placeholder, value, leftIcon]) => (
            <ZVField
              key={placeholder}
              type={ZVField.TYPE_TEXT}
              placeholder={placeholder}
              value={text(value)}
              leftIcon={leftIcon}
            />
          ))}
        </Fold>
      ))}
      <Fold
        title={PREFERENCE}
        icon="campaign"
        isOpen={openTitle === PREFERENCE}
        onToggle={() => toggle(PREFERENCE)}
      >
        <WhatsAppChoice onSaved={() => setOpenTitle((open) => (open === PREFERENCE ? '' : open))} />
      </Fold>
      <ActionRow
        title="Change Password "
        icon="lock-outline"
        onPress={follow(Events.CHANGE_PASSWORD, () => navigate('ChangePasswordScreen'))}
      />
      <ActionRow
        title="Share My Advisor Link"
        icon="share"
        onPress={follow(Events.SHARE_LINK, () => dispatch(showModal('SHAREUS', { show: true })))}
      />
    </ScrollView>
  );
}

/**
 * The radio card works with numbers here; they become booleans when the consent is sent.
 */
const CHOICES = [
  { label: 'Yes', value: 1 },
  { label: 'No', value: 0 },
];

/** Keeps the choice on record in view, but for the time in which another one is on its way. */
function WhatsAppChoice({ onSaved }: { onSaved: () => void }) {
  const dispatch = useAppDispatch();
  const consent = useAppSelector((state) => state.app.feature.update_user_consent.data?.consent_details);
  // Reads the first entry, the place that the WhatsApp consent also has in the list sent below.
  // Without a record the choice stands at 'No'.
  const recorded = consent?.[0]?.is_accepted;
  const { fields, change, forget } = useDraft({ choice: recorded ? 1 : 0 });
  const { submit, isSubmitting } = useSubmit(async (choice: number) => {
    ZVFirebase.shootEvent(choice ? Events.PROFILE_WHATS_UP_OPT_IN : Events.PROFILE_WHATS_UP_OPT_OUT);
    // Moves the mark before the request starts, so the partner sees his choice while the buttons
    // are disabled.
    change({ choice });
    // Both consents go out with each save. The second is sent as accepted whatever he chooses for
    // the first.
    const consent_details = [
      { consent_doc: 1, is_accepted: !!choice },
      { consent_doc: 2, is_accepted: true },
    ];
    const isSaved = await dispatch(updateUserConsent({ platform: '2', consent_details }));
    // Dropped after success and failure alike, so that the stored record decides again: a refused
    // change falls back to the old choice. The fold closes only after a success, so after a
    // failure he still has the choice before him.
    forget();
    if (isSaved) onSaved();
  });
  return (
    <View style={styles.choice}>
      <RadioFormCard
        header="Start receiving notifications via Whatsapp?"
        data={CHOICES}
        selected={fields.choice}
        disabled={isSubmitting}
        onPress={(choice) => void submit(choice)}
      />
    </View>
  );
}

/**
 * Without `onEdit` the fold has no link for editing.
 */
type FoldProps = {
  title: string;
  icon: GlyphName;
  isOpen: boolean;
  onToggle: () => void;
  onEdit?: () => void;
  children: ReactNode;
};

/**
 * The children are mounted only while the fold is open, so `WhatsAppChoice` starts afresh from the
 * record each time. The edit link stands beside the pressable heading, not in it, so pressing it
 * doesn't close the fold.
 */
const Fold = ({ title, icon, isOpen, onToggle, onEdit, children }: FoldProps) => (
  <View style={styles.fold}>
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title.trim()}
        aria-expanded={isOpen}
        onPress={onToggle}
        style={styles.heading}
      >
        <ZVImage name={icon} color={colors.accent} />
        <ZVText fontType="medium" color={colors.black} style={styles.title}>
          {title}
        </ZVText>
        <View style={styles.sign}>
          <ZVImage name={isOpen ? 'remove' : 'add'} size={16} color={colors.primaryDark} />
        </View>
      </Pressable>
      {isOpen && onEdit && <TextLink label="Edit" onPress={onEdit} />}
    </View>
    {isOpen && children}
  </View>
);

/**
 * Borrows the border of a fold and the layout of its heading, so that these rows line up with the
 * folds above them.
 */
const ActionRow = ({ title, icon, onPress }: { title: string; icon: GlyphName; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={[styles.fold, styles.heading]}>
    <ZVImage name={icon} color={colors.accent} />
    <ZVText fontType="medium" color={colors.primaryDark} style={styles.title}>
      {title}
    </ZVText>
  </Pressable>
);

const styles = StyleSheet.create({
  fold: { paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: '#E9EDF7' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  title: { flex: 1 },
  sign: { padding: 3, borderWidth: 1, borderRadius: 4, borderColor: colors.primaryDark },
  choice: { paddingBottom: 10 },
});
