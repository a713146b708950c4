import dayjs from 'dayjs';

import { readDay } from '../../utils/dates';

export type DateRange = { startDate: string; endDate: string };
export type FilterOption = {
  id: number;
  title: string;
  /** What the screen sends; for an applied custom range its two dates as "DD-MM-YYYY". */
  value?: number | string | DateRange | null;
};
export type FilterCategory = {
  id: number;
  title: string;
  subCategories: { type: 'SingleSelect' | 'MultiSelect'; data: FilterOption[] };
  initialSelectedIndex?: number;
  /** The option that stands for a custom range of dates, and the range's bounds as "YYYY-MM-DD". */
  startEndDateId?: number;
  startDateMinLimit?: string;
  startDateMaxLimit?: string;
  endDateMinLimit?: string;
  endDateMaxLimit?: string;
};
/** The chosen options of every category, in the categories' order. */
export type FilterSelection = { id: number; title: string; selectedFilters: FilterOption[] }[];

/** A custom range as it is picked. */
export type PickedRange = { start?: Date; end?: Date };

export function setInitialState(data: readonly FilterCategory[] | undefined): FilterSelection {
  if (!Array.isArray(data)) return [];
  return (data as FilterCategory[]).map(({ id, title, subCategories, initialSelectedIndex }) => {
    const first = initialSelectedIndex === undefined ? undefined : subCategories.data[initialSelectedIndex];
    return { id, title, selectedFilters: first ? [first] : [] };
  });
}

export const chosenOptions = (selection: FilterSelection, category: FilterCategory) =>
  selection.find(({ id }) => id === category.id)?.selectedFilters ?? [];

/** The selection with other options for some categories. It follows `data`, which may have grown meanwhile. */
export const changeOptions = (
  data: readonly FilterCategory[],
  selection: FilterSelection,
  change: (category: FilterCategory, options: FilterOption[]) => FilterOption[],
): FilterSelection =>
  data.map((category) => ({
    id: category.id,
    title: category.title,
    selectedFilters: change(category, chosenOptions(selection, category)),
  }));

export const toggleOption = (options: FilterOption[], option: FilterOption) => {
  const others = options.filter(({ id }) => id !== option.id);
  return others.length === options.length ? [...options, option] : others;
};

export const isCustomRange = ({ startEndDateId }: FilterCategory, options: FilterOption[]) =>
  startEndDateId !== undefined && options[0]?.id === startEndDateId;

/** The range that was applied with a selection. */
export function rangeOf(data: readonly FilterCategory[], selection: FilterSelection): PickedRange {
  const custom = data
    .map((category) => chosenOptions(selection, category))
    .find((options, index) => isCustomRange(data[index], options))?.[0].value;
  if (!custom || typeof custom !== 'object') return {};
  return { start: readDay(custom.startDate)?.toDate(), end: readDay(custom.endDate)?.toDate() };
}

/** Why a range can't be taken; days count, not the time of day. */
export function rangeProblem({ start, end }: PickedRange, changed: 'start' | 'end') {
  if (!start || !end || !dayjs(start).isAfter(end, 'day')) return undefined;
  return changed === 'start'
    ? 'Start date should come before the end date.'
    : 'End date should come after the start date.';
}

export const missingDate = ({ start, end }: PickedRange) =>
  !start ? 'Select start date' : !end ? 'Select end date' : undefined;

/** Puts the picked dates into the custom options, or tells which date is missing. */
export function withDates(
  data: readonly FilterCategory[],
  selection: FilterSelection,
  range: PickedRange,
): FilterSelection | string {
  const needsDates = data.some((category) => isCustomRange(category, chosenOptions(selection, category)));
  const problem = needsDates && missingDate(range);
  if (problem) return problem;
  const written = (date?: Date) => dayjs(date).format('DD-MM-YYYY');
  const value = { startDate: written(range.start), endDate: written(range.end) };
  return changeOptions(data, selection, (category, options) =>
    isCustomRange(category, options) ? [{ ...options[0], value }, ...options.slice(1)] : options,
  );
}
