import { request } from '../../../api/request';
import {
  ruvokApiRouter,
  salesApiRouter,
  trivonaApiRouter,
  trivonaUAtApiRouter,
  zovimoV1ApiRouter,
  zvAutoLoansApiRouter,
  zvLoanApiRouter,
  zvsalesApiRouter,
} from '../../../api/router';

/** Figures of a period: those of an earlier pick that arrive late must not replace the newer ones. */
const figures = (success: string, call: () => Promise<unknown>) =>
  request({ call, success, newestOf: success });

/** Dates are DD/MM/YYYY, unless said otherwise. */
export const getSales = (startDate: string, endDate: string) =>
  figures('GET_SALES_SUCCESS', () => salesApiRouter('getSales', {}, { startDate, endDate }));

export const getZVSales = (startDate: string, endDate: string) =>
  figures('GET_ZVSALES_SUCCESS', () => zvsalesApiRouter('getZVSales', {}, { startDate, endDate }));

export const getZVLifeSales = (startDate = '', endDate = '') =>
  figures('GET_ZVLIFESALES_SUCCESS', () =>
    trivonaUAtApiRouter('getLifeCardsDetails', {}, { startDate, endDate }),
  );

export const getZVCardCount = (start_date: string, end_date: string) =>
  figures('GET_ZVCARDSALES_SUCCESS', () => trivonaApiRouter('getCardCount', {}, { start_date, end_date }));

/** Dates are MM/DD/YYYY. */
export const getZVLoan = (start_date: string, end_date: string) =>
  figures('GET_ZVLOANS_SUCCESS', () =>
    zvLoanApiRouter('get_agent_lead_summary', {}, { start_date, end_date }),
  );

/** Dates are YYYY-MM-DD; `amsId` is the partner's executive code. */
export const getZVAutoLoansSales = (startDate = '', endDate = '', amsId?: string) =>
  figures('GET_AUTOLOAN_SUCCESS', () =>
    zvAutoLoansApiRouter('getAutoLoanSales', {}, { startDate, endDate, amsId }),
  );

export const getCarousal = () =>
  request({
    call: () => ruvokApiRouter('homeCarousal'),
    success: 'GET_CAROUSAL_SUCCESS',
    isBackground: true,
  });

export const getAddsCarousal = () =>
  request({
    start: 'GET_CAROUSAL_PENDING',
    call: () => zovimoV1ApiRouter('addsClouser'),
    success: 'GET_ADDS_CAROUSAL_SUCCESS',
    isBackground: true,
  });
