import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import {
  type Answer,
  AnswerControl,
  canBeAnswered as canAnswer,
} from '../../../components/questions/AnswerControl';
import { colors } from '../../../config/colors';
import { asList, readTexts } from '../../../utils/rows';
import { text } from '../../../utils/strings';
import type { SurveyQuestion } from '../slices/survey';

const kindOf = ({ question_type: type, question_choice }: Partial<SurveyQuestion>) => ({
  type: Number(type),
  choices: readTexts(question_choice?.choices),
  range: asList(question_choice?.range).map(Number),
});

export const canBeAnswered = (question: SurveyQuestion) => canAnswer(kindOf(question));

type Props = SurveyQuestion & { value?: Answer; onChange: (id: SurveyQuestion['id'], value: Answer) => void };

/** A question of the survey with the control of its type. */
export const QuestionCard = memo(function QuestionCard({ id, value, onChange, ...question }: Props) {
  const name = text(question.question_name);
  return (
    <View style={styles.question}>
      <ZVText fontType="medium">
        {name}
        {/* The star stays with the last word. */}
        {'\u2060'}
        <ZVText color={colors.primary}>*</ZVText>
      </ZVText>
      <AnswerControl
        {...kindOf(question)}
        label={name}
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
