import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { type Answer, AnswerControl } from '../../../components/questions/AnswerControl';
import { colors } from '../../../config/colors';
import { text } from '../../../utils/strings';
import type { QuestionnaireQuestion } from '../../auth/slices/onBoarding';
import { hasOther, kindOf, type Replies, subQuestions } from './questionnaire';

type Props = {
  question: QuestionnaireQuestion;
  replies: Replies;
  onReply: (question: QuestionnaireQuestion, value: Answer, other?: string) => void;
};

const ownText = { type: 5, choices: [], range: [], placeholder: 'Your Answer' };

/** A question with the control of its type, and below it those that the picked choice opens. */
export function QuestionCard({ question, replies, onReply }: Props) {
  const given = replies[question.id];
  const label = text(question.question_name);
  return (
    <View style={styles.question}>
      <ZVText fontType="medium">
        {label}
        {/* The star stays with the last word. */}
        {'\u2060'}
        {question.is_mandatory && <ZVText color={colors.primary}>*</ZVText>}
      </ZVText>
      <AnswerControl
        {...kindOf(question)}
        label={label}
        placeholder={ownText.placeholder}
        value={given?.value}
        onChange={(value) => onReply(question, value, given?.other)}
      />
      {hasOther(question, given) && (
        <AnswerControl
          {...ownText}
          label={`${label} Other`}
          value={given.other}
          onChange={(text) => onReply(question, given.value, String(text))}
        />
      )}
      {subQuestions(question, given).map((inner) => (
        <View key={inner.id} style={styles.inner}>
          <QuestionCard question={inner} replies={replies} onReply={onReply} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 8 },
  inner: { marginTop: 4, paddingLeft: 12, borderLeftWidth: 2, borderColor: '#FFD9AE' },
});
