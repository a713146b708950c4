import { type Answer, canBeAnswered } from '../../../components/questions/AnswerControl';
import { asList, readRows } from '../../../utils/rows';
import type { QuestionnaireQuestion } from '../../auth/slices/onBoarding';

/** What the partner did with a question: his choices as they are shown, and his own text for "Other". */
type Reply = { value: Answer; other?: string };
export type Replies = Record<string, Reply>;

const RADIO_BUTTONS = 1;
const DROPDOWN = 2;
const CHECK_BOXES = 4;

/** What the control of a question needs to know. */
export const kindOf = ({ question_type, choices }: QuestionnaireQuestion) => ({
  type: Number(question_type),
  choices: Object.keys(choices ?? {}),
  range: asList(choices?.range).map(Number),
});

/** Nobody can answer the others, so they are left out, mandatory ones too. */
export const readQuestions = (list: unknown) =>
  readRows<QuestionnaireQuestion>(list).filter(
    (question) => question.id != null && canBeAnswered(kindOf(question)),
  );

const isOther = (choice: string) => choice.toLowerCase() === 'other';
/** Whether the partner picked the choice that asks for his own text. */
export const hasOther = ({ question_type }: QuestionnaireQuestion, reply?: Reply) =>
  [RADIO_BUTTONS, DROPDOWN, CHECK_BOXES].includes(Number(question_type)) &&
  !!reply &&
  [reply.value].flat().some(isOther);

/** The questions that the picked choice opens. */
export function subQuestions(question: QuestionnaireQuestion, reply?: Reply) {
  const isSingleChoice = [RADIO_BUTTONS, DROPDOWN].includes(Number(question.question_type));
  if (!isSingleChoice || typeof reply?.value !== 'string' || isOther(reply.value)) return [];
  return readQuestions(question.choices?.[reply.value]);
}

const withSubQuestions = (questions: QuestionnaireQuestion[], replies: Replies): QuestionnaireQuestion[] =>
  questions.flatMap((question) => [
    question,
    ...withSubQuestions(subQuestions(question, replies[question.id]), replies),
  ]);

/** Another choice takes the replies to all that the earlier one had opened along. */
export function reply(
  replies: Replies,
  question: QuestionnaireQuestion,
  value: Answer,
  other?: string,
): Replies {
  const before = replies[question.id];
  const closed = before?.value === value ? [] : withSubQuestions(subQuestions(question, before), replies);
  const kept = { ...replies };
  for (const { id } of closed) delete kept[id];
  const next = { value, other };
  return { ...kept, [question.id]: hasOther(question, next) ? next : { value } };
}

function answerOf(question: QuestionnaireQuestion, given?: Reply): Answer | undefined {
  if (!given || !hasOther(question, given)) return given?.value;
  const { value, other = '' } = given;
  return typeof value === 'string'
    ? other
    : value.map((choice) => (isOther(choice) ? `other - ${other}` : choice));
}

/** The answers as they are sent, by the ids of their questions, and whether none is missing. */
export function findAnswers(questions: QuestionnaireQuestion[], replies: Replies) {
  const answers: Record<string, Answer> = {};
  const asked = withSubQuestions(questions, replies);
  for (const question of asked) {
    const answer = answerOf(question, replies[question.id]);
    if (answer?.length) answers[question.id] = answer;
  }
  return { answers, isComplete: asked.every(({ id, is_mandatory }) => !is_mandatory || id in answers) };
}
