import { request } from '../../../api/request';
import { loyaltyApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import { type Thunk } from '../../../store';
import { partner } from '../../../store/partner';
import type { ScratchCardItem } from '../slices/loyalty';
import { getScratchCountApi } from './loyalty';

const start = 'LOYALTY_PROCESS';

/** The cards that the partner has won in contests. */
export const getScratchApi = () =>
  request({
    start,
    call: () =>
      zovimoV1ApiRouter<ScratchCardItem[]>(
        'getScratchCard',
        {},
        { executive_code: partner()?.executive_code },
      ),
    success: 'GET_SCRATCH_CARD',
    nullMeans: [],
  });

/** Reports a contest's card as scratched, then fetches the cards anew; the promise ends with them. */
export const updateScratchContestApi =
  ({ scratch_card_unique_code = '' }: { scratch_card_unique_code?: number | string }): Thunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request({
        start: 'CONTEST_PROCESS',
        call: () => zovimoV1ApiRouter('updateScratchCardNew', { scratch_card_unique_code }),
        success: () => ({ type: 'CONTEST_UPDATE_SCRATCH_CARD' }),
        ignoresReply: true,
      }),
    );
    if (reply !== undefined) await dispatch(getScratchApi());
  };

/** Fetches one card of the loyalty programme anew; `page` is where the service lists it. */
export const getScratchApiUpdate = (page: number, scratchCardId: number | string) =>
  request({
    start,
    call: () =>
      loyaltyApiRouter<{ data?: ScratchCardItem[] }>(
        'getScratch',
        {},
        { page, partner_code: partner()?.executive_code },
      ),
    success: (reply) =>
      reply.data && { type: 'GET_SCRATCH_CARD_UPDATE', payload: { data: reply, scratchCardId } },
  });
export const scratchApiUpdate = getScratchApiUpdate;

/** Changes a card of the loyalty programme, then fetches it and the number of cards anew. */
export const updateScratchApi = ({
  scratch_card_unique_codes = '',
  param,
  page = 1,
}: {
  scratch_card_unique_codes?: number | string;
  param?: object;
  page?: number;
}) =>
  request({
    start,
    call: () => loyaltyApiRouter('updateScratchCard', param, { scratch_card_unique_codes }),
    success: () => [
      { type: 'UPDATE_SCRATCH_CARD' },
      getScratchApiUpdate(page, scratch_card_unique_codes),
      getScratchCountApi(),
    ],
    ignoresReply: true,
  });
