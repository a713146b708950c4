import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderButton } from '../../../components/header/HeaderButton';
import { PillButton } from '../../../components/kit/PillButton';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { readRows, readTexts } from '../../../utils/rows';
import { getQuizQuestions, verifyQuizAnswer } from '../actions/games';
import { useShop } from '../loyalty/useShop';
import type { QuizAnswerReply, QuizQuestion } from '../slices/loyalty';
import { GameRule } from './GameRule';
import { CoinShower } from './pictures';
import { QuestionCard } from './QuestionCard';
import { QuizCongrats } from './QuizCongrats';
import { useGame } from './useGame';
import { QuizInitial } from './waitingViews';

/** How long an answer's mark is shown. */
const PAUSE = 3000;

const getOptionArray = ({ option_a, option_b, option_c, option_d }: QuizQuestion) =>
  readTexts([option_a, option_b, option_c, option_d]);

/** The questions of the day, or when the next ones come. */
export function QuizScreen() {
  const { rows, closed, isLoading, reload, reopen } = useGame(getQuizQuestions);
  const { close } = useOwnScreen();
  const closeQuiz = () => {
    close();
    reportEvent(Events.LOYALTY_QUIZ_CLOSE_BUTTON);
  };
  const questions = readRows<QuizQuestion>(rows);
  if (closed || (rows && !questions.some(({ is_active }) => is_active)))
    return (
      <QuizInitial
        expiryTime={closed?.expiry_time}
        onClose={closeQuiz}
        onRemainingTime0={reopen}
        isLoading={isLoading}
        onRetry={reload}
      />
    );
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.close}>
          <HeaderButton icon="close" label="Close" size={32} color={colors.black} onPress={closeQuiz} />
        </View>
        {rows && <Quiz questions={questions} closeQuiz={closeQuiz} />}
        {!rows && !isLoading && <RetryNote text="The quiz did not load." onPress={reload} />}
      </ScrollView>
      <GameRule />
      <ZVActivityIndicator isLoading={isLoading} />
    </View>
  );
}

type QuizProps = { questions: readonly QuizQuestion[]; closeQuiz: () => void };

/** Starts at the first active question and goes on by position. */
function Quiz({ questions, closeQuiz }: QuizProps) {
  const dispatch = useAppDispatch();
  const [position, setPosition] = useState(() => questions.findIndex(({ is_active }) => is_active));
  const [activeAnswer, setActiveAnswer] = useState<string>();
  const [mark, setMark] = useState<QuizAnswerReply>();
  const { openShop, isOpening } = useShop({ replaces: true, event: Events.LOYALTY_QUIZ_REDEEM_OFFER });
  const activeQuestion: QuizQuestion | undefined = questions[position];
  const isCorrect = mark ? mark.answer_status === 'CORRECT' : null;

  const { submit, isSubmitting } = useSubmit(async () => {
    const reply = await dispatch(verifyQuizAnswer({ questionId: activeQuestion?._id, answer: activeAnswer }));
    if (!reply) return;
    if (reply.answer_status === 'CORRECT' || reply.answer_status === 'WRONG') setMark(reply);
    reportEvent(Events.LOYALTY_QUIZ_SUBMIT);
  });

  const nextQuestion = useEffectEvent(() => {
    setPosition(position + 1);
    setActiveAnswer(undefined);
    // The last answer decides how the quiz has ended.
    if (position + 1 < questions.length) setMark(undefined);
    else reportEvent(Events.LOYALTY_QUIZ_SUBMIT);
  });
  useEffect(() => {
    if (!mark) return;
    const timer = setTimeout(() => nextQuestion(), PAUSE);
    return () => clearTimeout(timer);
  }, [mark]);

  const canSubmit = !!activeAnswer && !mark;
  return (
    <>
      {activeQuestion && (
        <>
          <Text style={styles.title}>Question of the day</Text>
          <RowGuard
            key={position}
            row={activeQuestion}
            render={(row) => (
              <QuestionCard
                question={row.question}
                options={getOptionArray(row)}
                onSelect={setActiveAnswer}
                isCorrect={isCorrect}
              />
            )}
          />
          {mark?.message ? (
            <View style={[styles.message, isCorrect && styles.right]}>
              <Text style={styles.messageText}>{String(mark.message)}</Text>
            </View>
          ) : (
            <PillButton
              value="Submit Your Answer"
              onPress={() => void submit()}
              pressable={canSubmit}
              labelColor={colors.white}
              fontType="bold"
              feedback
              marginHorizontal={0}
              style={{ backgroundColor: canSubmit ? '#175CBE' : '#939292' }}
            />
          )}
          {isCorrect && !!mark?.message && <CoinShower />}
        </>
      )}
      {position >= questions.length && (
        <QuizCongrats isAllCorrect={!!isCorrect} onRedeemPress={() => void openShop()} close={closeQuiz} />
      )}
      <ZVActivityIndicator isLoading={isSubmitting || isOpening} />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 20 },
  close: { alignItems: 'flex-end', marginTop: 10, marginRight: -10 },
  title: { marginBottom: 16, fontSize: 14, fontFamily: fonts.montserratBold, color: '#175CBE' },
  message: { marginTop: 4, padding: 16, borderRadius: 12, backgroundColor: '#fddec3' },
  right: { backgroundColor: '#d6f7d6' },
  messageText: { fontSize: 14, textAlign: 'center', fontFamily: fonts.montserratMedium, color: '#282828' },
});
