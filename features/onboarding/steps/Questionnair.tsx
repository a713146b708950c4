import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '../../../components/dialogs/BottomSheet';
import { Icon } from '../../../components/kit/Icon';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { GiftBox } from '../../../components/pictures/GiftBox';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Pulse } from '../../../components/Pulse';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { store, useAppDispatch } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { replace } from '../../../utils/navigation';
import { submitQuestionnair } from '../../auth/actions/questionnair';
import { QuestionCard } from './QuestionCard';
import { findAnswers, readQuestions, type Replies, reply } from './questionnaire';

/** Asks a new partner about his business, before his bank details. */
export function Questionnair() {
  const dispatch = useAppDispatch();
  // Sending empties the store's list. After a failure the partner must still see what he answered.
  const [{ regData, questionnair }] = useState(() => store.getState().app.onBoarding);
  const questions = readQuestions(questionnair);
  const [replies, setReplies] = useState<Replies>({});
  const [isSent, setSent] = useState(false);
  const { answers, isComplete } = findAnswers(questions, replies);

  const { submit, isSubmitting } = useSubmit(async () => {
    if ((await dispatch(submitQuestionnair(answers))) === undefined) return;
    setSent(true);
    ZVFirebase.shootEvent(Events.LOGIN_QUESTIONNAIRE, { username: regData?.email ?? null });
  });

  return (
    <View style={styles.screen}>
      <ZVActivityIndicator isLoading={isSubmitting} />
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Greeting name={regData?.first_name} />
        <View style={styles.banner}>
          <GiftBox size={92} />
        </View>
        {questions.map((question, i) => (
          <View key={question.id} style={styles.card}>
            <ZVText size="small" fontType="medium" color={colors.white} style={styles.pill}>
              Question {i + 1}/{questions.length}
            </ZVText>
            <QuestionCard
              question={question}
              replies={replies}
              onReply={(...change) => setReplies((before) => reply(before, ...change))}
            />
          </View>
        ))}
        <ZVTouchButton
          value="Submit"
          marginHorizontal={0}
          active={isComplete}
          onPress={() => void submit()}
        />
      </KeyboardScroll>
      <SuccessPopup openModal={isSent} navigateToKyc={() => replace('KycAuth')} />
    </View>
  );
}

const Greeting = ({ name }: { name?: string }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <ZVText size="large" fontType="bold" color={colors.indigo} style={styles.fill}>
        {['Hey', name, '🖐,'].filter(Boolean).join(' ')}
      </ZVText>
      <View style={styles.coins}>
        <ZVText fontType="bold">100</ZVText>
        <Icon name="monetization-on" size={20} color="#F3B24E" />
      </View>
    </View>
    <ZVText>Yay Thank you for helping us in collecting data.</ZVText>
  </View>
);

type PopupProps = { openModal?: boolean; navigateToKyc?: () => void };

/** Thanks the partner for a moment, then leads him on. */
function SuccessPopup({ openModal = false, navigateToKyc }: PopupProps) {
  const leave = useEffectEvent(() => navigateToKyc?.());
  useEffect(() => {
    if (!openModal) return undefined;
    const timer = setTimeout(() => leave(), 4000);
    return () => clearTimeout(timer);
  }, [openModal]);
  return (
    <BottomSheet show={openModal} style={styles.sheet}>
      <ZVText fontType="bold" color={colors.indigo} style={styles.yay}>
        Yay !
      </ZVText>
      <Pulse style={styles.tick}>
        <IconDisc icon="check" size={80} color={colors.white} background={colors.success} />
      </Pulse>
      <ZVText size="large" style={styles.centred}>
        Your details have been submitted successfully
      </ZVText>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F7F9FF' },
  page: { padding: 16, paddingBottom: 24, gap: 12 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  coins: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: '#FFF3E4',
  },
  banner: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#FFE7CC',
  },
  card: { gap: 10, padding: 16, borderRadius: 12, backgroundColor: colors.white },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: colors.indigo,
    overflow: 'hidden',
  },
  sheet: { alignItems: 'center', paddingHorizontal: 24 },
  yay: { marginTop: 24, fontSize: 22 },
  tick: { marginVertical: 40 },
  centred: { marginBottom: 32, textAlign: 'center' },
});
