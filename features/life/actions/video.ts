import { request } from '../../../api/request';
import { lifeApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { asList } from '../../../utils/rows';
import type { LifeVideoQuestion, LifeVideoRequestItem } from '../slices/life';

export const resetVideoLife = () => ({ type: 'LIFE_VIDEO_REQUEST_RESET' });

/**
 * Asks whether a customer may be filmed for a document. Only a reply with a `response` lets him; the document is
 * then kept for the recording. `document_UUID` names the rejected request that is recorded again.
 */
export const videpVerification =
  (
    document_type: number,
    document_number: string,
    document_UUID = '',
  ): Thunk<Promise<{ response?: unknown } | undefined>> =>
  (dispatch) => {
    dispatch(resetVideoLife());
    return dispatch(
      request({
        start: 'LIFE_VIDEO_PROCESS',
        call: () =>
          lifeApiRouter<{ response?: unknown }>(
            'lifeVedioSearch',
            {},
            { docType: document_type, document: document_number },
          ),
        success: (data) => ({
          type: 'LIFE_VIDEO_REQUEST',
          payload: { data, document_type, document_number, document_UUID },
        }),
        // An older answer would file one customer's film under another's document.
        newestOf: 'life video search',
      }),
    );
  };

/** The prompts that the customer answers while he is filmed. */
export const videoServerInstrustion = () =>
  request({
    start: 'LIFE_VIDEO_PROCESS',
    call: () => lifeApiRouter<{ question_list?: unknown }>('lifeVideoQuestion'),
    success: (reply) => {
      const question_list = asList<LifeVideoQuestion>(reply.question_list);
      const sumTime = question_list.reduce((sum, { arriving_time }) => sum + (Number(arriving_time) || 0), 0);
      return { type: 'LIFE_VIDEO_INSTRUATION', payload: { question_list, sumTime } };
    },
  });

/** The partner's requests with the state of their check. */
export const lifeVideoList =
  (): Thunk<Promise<{ results?: LifeVideoRequestItem[] } | undefined>> => (dispatch) => {
    dispatch({ type: 'LIFE_VIDEO_LIST_RESET' });
    return dispatch(
      request({
        start: 'LIFE_VIDEO_PROCESS_LIST',
        call: () => lifeApiRouter<{ results?: LifeVideoRequestItem[] }>('lifeVideoList'),
        success: 'LIFE_VIDEO_LIST',
      }),
    );
  };
