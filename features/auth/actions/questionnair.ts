/*
 * Fetches the onboarding questionnaire and sends its answers, both in the name of the registration
 * in `onBoarding.regData`, whose e-mail and token go along. Both actions start with
 * `QUESTIONNAIR_PROCESS` and read the record when they are dispatched, not when they are created.
 */
import { request } from '../../../api/request';
import { ruvokApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import type { QuestionnaireQuestion } from '../slices/onBoarding';

type Questionnaire = { questions?: QuestionnaireQuestion[] | null };

/** The partner may have no session yet, so his registration's token goes along. */
const registrationHeader = (token: string | undefined) => ({ Authorization: `Token ${token}` });

/** Without a registration record there is nobody to ask, and so no question. */
export const getQuestionnair =
  (): Thunk<Promise<Questionnaire | undefined>> => async (dispatch, getState) => {
    const { regData } = getState().app.onBoarding;
    const start = 'QUESTIONNAIR_PROCESS';
    // Shared by both ways out, so the store sees the same pair of actions whether or not a call is
    // made.
    const end = ({ questions }: Questionnaire) => ({ type: 'GET_QUESTIONNAIR', payload: questions });
    if (!regData) {
      dispatch({ type: start });
      dispatch(end({}));
      // An empty object means "no questions", while undefined means that the request failed.
      // `startOnboarding` goes on after the first and stops at the second.
      return {};
    }
    return dispatch(
      request({
        start,
        call: () =>
          ruvokApiRouter<Questionnaire>(
            'getQuestionnair',
            {},
            { user_email: regData.email },
            false,
            registrationHeader(regData.token),
          ),
        success: end,
      }),
    );
  };

/** `answers` are keyed by the questions' ids. */
export const submitQuestionnair =
  (answers: object): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { regData } = getState().app.onBoarding;
    return dispatch(
      request({
        start: 'QUESTIONNAIR_PROCESS',
        // The answers are spread first, so the e-mail and `source` win over an answer under the
        // same key. `{ 1: 'Yes' }` is sent as `1`, `user_email` and `source: 2`.
        call: () =>
          ruvokApiRouter(
            'submitQuestionnair',
            { ...answers, user_email: regData?.email, source: 2 },
            {},
            false,
            registrationHeader(regData?.token),
          ),
        success: () => ({ type: 'SUBMIT_QUESTIONNAIR' }),
        ignoresReply: true,
      }),
    );
  };
