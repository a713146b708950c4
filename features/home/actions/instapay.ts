import { request } from '../../../api/request';
import { authApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { showModal } from '../../../store/common/plain';
import { GetAmsUserDetails } from '../../account/actions/ams';
import {
  checkLogin,
  codeRefusalOf,
  loginRefusalOf,
  refusalOf,
  requestCode,
  type SignInReply,
} from '../../auth/actions/signInService';

export const sendOtpForInstaPay = (mobile: string, login = true) =>
  request({
    start: 'INSTAPAY_PROCESS',
    call: () => requestCode(mobile, login),
    refusal: codeRefusalOf,
    success: 'INSTAPAY_GET_OTP',
    failure: 'INSTAPAY_GET_OTP_FAILED',
  });

type SwitchReply = SignInReply & { instant_payout_status?: boolean };

export const updateInstaPay = (instant_payout = false) =>
  request({
    start: 'INSTAPAY_PROCESS',
    call: () =>
      authApiRouter<SwitchReply>('updateInstapay', { instant_payout, consent_type: instant_payout ? 2 : 3 }),
    refusal: (reply) => refusalOf(reply) ?? reply.instant_payout_status === undefined,
    success: (reply) => [
      { type: 'INSTAPAY_UPDATED', payload: reply },
      GetAmsUserDetails({ isBackground: true }),
      showModal('INSTAPAY_BOX', { show: true, isActive: reply.instant_payout_status }),
    ],
  });

/** Proves by the code that it is the partner, then switches. The promise gives the answer to the switch. */
export const verifyOtpForInstapay =
  (mobile: string, otp = '', enable = false): Thunk<Promise<SwitchReply | undefined>> =>
  async (dispatch) => {
    const verified = await dispatch(
      request({
        start: 'INSTAPAY_PROCESS',
        call: () => checkLogin(mobile, '', otp),
        refusal: loginRefusalOf,
        success: 'INSTAPAY_OTP_VERIFY',
        failure: 'INSTAPAY_OTP_VERIFY_FAILED',
      }),
    );
    return verified && dispatch(updateInstaPay(enable));
  };
