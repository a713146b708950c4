import dayjs from 'dayjs';

import { request } from '../../../api/request';
import type { Thunk } from '../../../store';
import { partner } from '../../../store/partner';
import { readDay } from '../../../utils/dates';
import type { Period } from '../slices/sales';
import { getSales, getZVAutoLoansSales, getZVCardCount, getZVLoan, getZVSales } from './sales';

/** The first and last day of a period. "Last month" reaches from a month ago until today, and so does a week. */
function daysOf({ id, startDate, endDate }: Period) {
  const [start, end] = [readDay(startDate), readDay(endDate)];
  if (start && end) return [start, end];
  const today = dayjs();
  if (id === 2) return [today.subtract(1, 'week'), today];
  return [id === 3 ? today.subtract(1, 'month') : today.startOf('month'), today];
}

/** Asks for all business figures of the chosen period. */
export const getBusinessFigures = (): Thunk => (dispatch, getState) => {
  const { sales } = getState().app;
  const [start, end] = daysOf(sales.selectedFilterTab);
  const as = (format: string) => [start.format(format), end.format(format)] as const;
  void dispatch(
    request({
      start: 'FIGURES_PENDING',
      call: () =>
        Promise.all([
          dispatch(getSales(...as('DD/MM/YYYY'))),
          dispatch(getZVSales(...as('DD/MM/YYYY'))),
          dispatch(getZVCardCount(...as('DD/MM/YYYY'))),
          dispatch(getZVLoan(...as('MM/DD/YYYY'))),
          dispatch(getZVAutoLoansSales(...as('YYYY-MM-DD'), partner()?.executive_code)),
        ]),
      refusal: (replies) => replies.includes(undefined),
      success: () => ({ type: 'FIGURES_SUCCESS' }),
      failure: () => ({ type: 'FIGURES_FAILED' }),
      isBackground: true, // each call tells of its own failure
      newestOf: 'figures',
    }),
  );
};
