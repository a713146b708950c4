import dayjs from 'dayjs';

import type { Thunk } from '../../../store';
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
  const { sales, user } = getState().app;
  const [start, end] = daysOf(sales.selectedFilterTab);
  const as = (format: string) => [start.format(format), end.format(format)] as const;
  void dispatch(getSales(...as('DD/MM/YYYY')));
  void dispatch(getZVSales(...as('DD/MM/YYYY')));
  void dispatch(getZVCardCount(...as('DD/MM/YYYY')));
  void dispatch(getZVLoan(...as('MM/DD/YYYY')));
  void dispatch(getZVAutoLoansSales(...as('YYYY-MM-DD'), user.auth.data?.user?.executive_code));
};
