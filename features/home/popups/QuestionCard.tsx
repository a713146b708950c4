import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import {
  type Answer,
  AnswerControl,
  canBeAnswered as canAnswer,
} from '../../../components/questions/AnswerControl';
import { colors } from '../../../config/colors';
import { readTexts } from '../../../utils/rows';
import type { SurveyQuestion } from '../slices/survey';

const kindOf = ({ question_type: type, question_choice }: Partial<SurveyQuestion>) => ({
  type,
  choices: readTexts(question_choice?.choices),
  range: (question_choice?.range ?? []).map(Number),
});

export const canBeAnswered = (question: SurveyQuestion) => canAnswer(kindOf(question));

type Props = SurveyQuestion & { value?: Answer; onChange: (id: SurveyQuestion['id'], value: Answer) => void };

/** A question of the survey with the control of its type. */
export const QuestionCard = memo(function QuestionCard({ id, value, onChange, ...question }: Props) {
  const { question_name = '' } = question;
  return (
    <View style={styles.question}>
      <ZVText fontType="medium">
        {question_name}
        {/* The star stays with the last word. */}
        {'\u2060'}
        <ZVText color={colors.primary}>*</ZVText>
      </ZVText>
      <AnswerControl
        {...kindOf(question)}
        label={question_name}
        placeholder="Please share any additional feedback or suggestions..."
        value={value}
        onChange={(answer) => onChange(id, answer)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  question: { gap: 8, paddingVertical: 12, borderTopWidth: 1, borderColor: '#ECEAE6' },
});
