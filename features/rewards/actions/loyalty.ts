import { request } from '../../../api/request';
import { loyaltyApiRouter } from '../../../api/router';
import { upToDate } from '../../../api/upToDate';
import type { Thunk } from '../../../store';
import { partner } from '../../../store/partner';
import type { LoyaltyDashboard, LoyaltyUserStatus, ScratchCardCount } from '../slices/loyalty';

const start = 'LOYALTY_PROCESS';

/** Tells whether the partner has joined the programme. */
export const getLoyaltyStatus = () =>
  request({
    start,
    call: () => loyaltyApiRouter<LoyaltyUserStatus>('fetchUser'),
    success: 'LOYALTY_FETCH',
  });

/** Joins the programme. */
export const getLoyaltyConsent = () =>
  request({
    start,
    call: () => loyaltyApiRouter('updateUser', { user_data: { loyality_registration: true } }),
    success: () => ({ type: 'LOYALTY_CONSENT' }),
    ignoresReply: true,
  });

const balances = upToDate();
export const getLoyaltyDashboard = ({ isBackground = false } = {}) =>
  request({
    start,
    call: () => balances.read(() => loyaltyApiRouter<LoyaltyDashboard>('getLoyaltyDashboard')),
    success: 'LOYALTY_DASHBOARD',
    isBackground,
  });

export const getScratchCountApi =
  (): Thunk<Promise<ScratchCardCount | undefined>> => (dispatch, getState) => {
    const partner_code = partner()?.executive_code;
    return dispatch(
      request({
        start,
        call: () => loyaltyApiRouter<ScratchCardCount>('scratchCount', {}, { partner_code }),
        success: 'GET_SCRATCH_CARD_COUNT',
        isBackground: true,
      }),
    );
  };
