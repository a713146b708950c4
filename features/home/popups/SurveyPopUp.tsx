import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseCross, DialogCard } from '../../../components/dialogs/DialogCard';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import type { Answer } from '../../../components/questions/AnswerControl';
import { colors } from '../../../config/colors';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { useAppDispatch, useAppSelector } from '../../../store';
import { partner } from '../../../store/partner';
import { readRows } from '../../../utils/rows';
import { text } from '../../../utils/strings';
import { submitSurvey } from '../actions/survey';
import type { SurveyQuestion } from '../slices/survey';
import { canBeAnswered, QuestionCard } from './QuestionCard';

type Props = { show: boolean; hide?: () => void };

/** Asks the partner the questions of the survey that waits for him. */
export function SurveyPopUp({ show, hide }: Props) {
  const dispatch = useAppDispatch();
  const survey = useAppSelector((state) => state.survey.activeSurveys);
  const [answers, setAnswers] = useState<Record<string, Answer>>({});
  const [hasFailed, setFailed] = useState(false);

  const questions = readRows<SurveyQuestion>(survey?.questions).filter(canBeAnswered);
  const isComplete = questions.length > 0 && questions.every(({ id }) => id in answers);
  const isOptional = survey?.is_mandatory !== undefined && !survey.is_mandatory;
  // Even a mandatory survey must not lock the partner out.
  const canClose = isOptional || hasFailed || !questions.length;

  const answer = useCallback((id: string | number, value: Answer) => {
    setAnswers(({ [id]: _, ...others }) => (value.length ? { ...others, [id]: value } : others));
  }, []);
  const { submit, isSubmitting } = useSubmit(async () => {
    const { executive_code } = partner() ?? {};
    const param = { ...answers, survey_id: survey?.survey_id, source: 2 };
    setFailed((await dispatch(submitSurvey({ executive_code, param }))) === undefined);
  });

  return (
    <DialogCard show={show} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.titles}>
          <ZVText size="large" fontType="bold" color={colors.indigo}>
            {text(survey?.survey_title) || 'Help Us Improve'}
          </ZVText>
          <ZVText size="small">We value your opinion! Please take a moment to share your thoughts.</ZVText>
        </View>
        {canClose && <CloseCross onPress={() => hide?.()} style={styles.cross} />}
      </View>
      <KeyboardScroll keyboardShouldPersistTaps="handled" style={styles.scroll}>
        {questions.map((question) => (
          <QuestionCard key={question.id} {...question} value={answers[question.id]} onChange={answer} />
        ))}
      </KeyboardScroll>
      <ZVTouchButton
        value="Submit feedback"
        marginHorizontal={0}
        active={isComplete}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  head: { flexDirection: 'row', marginBottom: 12 },
  titles: { flex: 1, gap: 4 },
  cross: { marginTop: -12, marginRight: -12 },
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 10 },
});
