import { request } from '../../../api/request';
import { tallyonApiRouter } from '../../../api/router';

export const reset = () => ({ type: 'RESET_PASSBOOK' });

type Statement = { partner_code?: string; partner_email?: string | null; month: number; year: number };

export const submitPassbook = (statement: Statement) =>
  request({
    start: { type: 'startPassbook', payload: { loading: true } },
    call: () => tallyonApiRouter('passbook', {}, statement),
    success: (data) => ({ type: 'successPassbook', payload: { loading: false, data } }),
  });
