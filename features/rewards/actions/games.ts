import { request } from '../../../api/request';
import { loyaltyApiRouter } from '../../../api/router';
import type {
  GameClosed,
  QuizAnswerReply,
  QuizQuestion,
  SpinReward,
  SpinSubmitReply,
} from '../slices/loyalty';

const start = 'LOYALTY_PROCESS';

type Options = { isBackground?: boolean };

/** A record in place of the list tells when the next quiz opens. */
export const getQuizQuestions = ({ isBackground }: Options = {}) =>
  request({
    start,
    call: () => loyaltyApiRouter<QuizQuestion[] | GameClosed>('getQuizQuestions'),
    success: 'QUIZ_QUESTIONS',
    isBackground,
  });

export const verifyQuizAnswer = ({
  questionId = '',
  answer = '',
}: {
  questionId?: string;
  answer?: string;
}) =>
  request({
    start,
    call: () =>
      loyaltyApiRouter<QuizAnswerReply>('verifyQuizAnswer', {
        question_id: questionId,
        selected_answer: answer,
      }),
    success: 'QUIZ_ANSWER',
  });

/** A record in place of the list tells why there is no turn, and until when. */
export const getSpinData = ({ isBackground }: Options = {}) =>
  request({
    start,
    call: () => loyaltyApiRouter<SpinReward[] | GameClosed>('spinData'),
    refusal: (reply) => !Array.isArray(reply) && !reply.message,
    success: 'SPIN',
    isBackground,
    nullMeans: [],
  });

/** Claims the prize that the wheel has stopped at. */
export const submitSpin = (id: SpinReward['id']) =>
  request({
    start,
    call: () => loyaltyApiRouter<SpinSubmitReply>('submitSpin', { id }),
    success: 'SPIN_SUBMIT',
    nullMeans: {},
  });
