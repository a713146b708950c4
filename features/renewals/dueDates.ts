import dayjs from 'dayjs';

import { chosenDays, optionsOf } from '../../components/list/filterParams';
import type { FilterCategory, FilterSelection } from '../../components/search/filterSelection';
import { lastDays, nextDays } from '../../utils/dates';

const DUE_DAYS = [60, 45, 30, 20, 15, 7, 2, 1];
const MISSED_DAYS = [1, 2, 3, 7, 15, 20, 30, 60, 90];

type Choice = {
  id: number;
  isDue: boolean;
  /** How many days are chosen at first. */
  initial?: number;
  days?: number[];
};

/** The window of due dates: so many days from today on, back from it, or two days of the partner's choice. */
export function dueDateCategory({
  id,
  isDue,
  initial,
  days = isDue ? DUE_DAYS : MISSED_DAYS,
}: Choice): FilterCategory {
  const today = dayjs().format('YYYY-MM-DD');
  const titleOf = (count: number) =>
    (isDue ? `In ${count} Day` : `Past ${count} day`) + (count === 1 ? '' : 's');
  return {
    id,
    title: 'Date',
    subCategories: {
      type: 'SingleSelect',
      data: optionsOf([...days.map((count): [string, number] => [titleOf(count), count]), ['Custom']]),
    },
    initialSelectedIndex: initial && days.indexOf(initial),
    startEndDateId: days.length + 1,
    ...(isDue
      ? { startDateMinLimit: today, endDateMinLimit: today }
      : { startDateMaxLimit: today, endDateMaxLimit: today }),
  };
}

/** The first and last due date that were chosen; without a choice two empty texts. */
export const chosenDueDates = (selection: FilterSelection | null, isDue: boolean, format = 'YYYY-MM-DD') =>
  chosenDays(selection, 'Date', format, isDue ? nextDays : lastDays) ?? ['', ''];
