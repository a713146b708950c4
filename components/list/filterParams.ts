import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import type { Thunk } from '../../store';
import { lastDays } from '../../utils/dates';
import type { DateRange, FilterCategory, FilterOption, FilterSelection } from '../search/filterSelection';

dayjs.extend(customParseFormat);

/** What was chosen in the category of this title; without a selection nothing. */
export function chosenIn(selection: FilterSelection | null, title: string): FilterOption[] {
  if (!selection) return [];
  const category = selection.find((each) => each.title === title);
  // Else a mistyped title would show every row under an active filter.
  if (!category) throw new Error(`The filter has no category "${title}"`);
  return category.selectedFilters;
}

/** The chosen values in the order in which they were ticked, as most services take them. */
export const joinedIn = (selection: FilterSelection | null, title: string) =>
  chosenIn(selection, title)
    .map(({ value }) => value)
    .join(',');

const isRange = (value: FilterOption['value']): value is DateRange =>
  typeof value === 'object' && value !== null;

/** The two days of a custom range, written as the service wants them; nothing for any other choice. */
export const customRange = (option: FilterOption | undefined, format = 'DD-MM-YYYY') =>
  isRange(option?.value)
    ? [option.value.startDate, option.value.endDate].map((day) => dayjs(day, 'DD-MM-YYYY').format(format))
    : undefined;

/** The two days of a date filter, whose options are numbers of days and a custom range; nothing for any other choice. */
export function chosenDays(
  selection: FilterSelection | null,
  title: string,
  format: string,
  windowOf = lastDays,
) {
  const [date] = chosenIn(selection, title);
  return typeof date?.value === 'number' ? windowOf(date.value, format) : customRange(date, format);
}

/** The options of a filter. An entry without a title, which a service may send, can't be chosen. */
export const optionsOf = (choices: [title: string, value?: FilterOption['value']][]): FilterOption[] =>
  choices
    .filter(([title]) => title && typeof title === 'string')
    .map(([title, value], index) => ({ id: index + 1, title, value }));

export const oneOf = (id: number, title: string, data: FilterOption[]): FilterCategory => ({
  id,
  title,
  subCategories: { type: 'SingleSelect', data },
});

export const severalOf = (id: number, title: string, data: FilterOption[]): FilterCategory => ({
  id,
  title,
  subCategories: { type: 'MultiSelect', data },
});

/** The time filter of the lists of sold business: a number of days back, all, or two days of the partner's choice. */
export const dateCategory = (allTime: string, title = 'Date'): FilterCategory => ({
  id: 1,
  title,
  subCategories: {
    type: 'SingleSelect',
    data: optionsOf([
      ['Last 7 Days', 7],
      ['Last 30 Days', 30],
      ['Last 60 Days', 60],
      ['Last 180 Days', 180],
      ['Last Year', 365],
      ['All Time', allTime],
      ['Custom'],
    ]),
  },
  initialSelectedIndex: 5,
  startEndDateId: 7,
});

/** The services search a name by its parts: the first blank between them goes out as a comma. */
export const nameSearch = (text: string) => text.trim().replace(' ', ',');
export const trimmed = (text: string) => text.trim();

/** An answer that should be a list of choices; anything else leaves the choices as they are. */
export const listOnly =
  <Entry>(ask: Thunk<Promise<Entry[] | undefined>>): Thunk<Promise<Entry[] | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(ask);
    return Array.isArray(answer) ? answer.filter((entry) => entry != null) : undefined;
  };
