import { request } from '../../../api/request';
import { tallyonV2ApiRouter } from '../../../api/router';
import type { ContestPayouts } from '../slices/contest';

const successes = { 0: 'GET_CONTEST_PAYOUTS_SUCCESS', 2: 'GET_CONTEST_PAYOUTS_PREVIOUS_SUCCESS' };
/** 0 for the running contests, 2 for those of the past. */
export type ContestMonthType = keyof typeof successes;

/** The payout service wants the sign-in token as `authorization`: "Bearer " and the token. */
export const getContestDetails = (
  executive_code: string | undefined,
  month_type: ContestMonthType,
  extraHeaders: Record<string, string> = {},
  { isBackground = false } = {},
) =>
  request({
    start: 'GET_CONTEST_PAYOUTS_PENDING',
    call: () =>
      tallyonV2ApiRouter<ContestPayouts>(
        'getContestPayouts',
        {},
        { executive_code, month_type },
        false,
        extraHeaders,
      ),
    success: successes[month_type],
    isBackground,
  });
