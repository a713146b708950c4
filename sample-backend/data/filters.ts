import { daysAgo, readDay } from './dates';

/** A search as the backend does it: any part, whatever the case; a comma stands for a blank. No search takes all. */
export const has = (value: unknown, search: string | undefined) =>
  !search?.trim() ||
  String(value ?? '')
    .toLowerCase()
    .includes(search.trim().replaceAll(',', ' ').toLowerCase());

/** A choice of several values, written with commas. */
export const isOneOf = (value: unknown, choices: string | undefined) =>
  !choices || choices.split(',').includes(String(value));

/** Both ends count; an end that is missing or can't be read is open. `day` is "YYYY-MM-DD", perhaps with a time. */
export function isBetween(day: string, from?: string, to?: string, isMonthFirst = false) {
  const [start, end] = [readDay(from, isMonthFirst), readDay(to, isMonthFirst)];
  return (!start || day.slice(0, 10) >= start) && (!end || day.slice(0, 10) <= end);
}

/** "7" or "ALL" days back, or two days with a comma between; neither takes all. */
export function isInWindow(day: string, { day: days, custom_dates }: Record<string, string>) {
  if (custom_dates) {
    const [from, to] = custom_dates.split(',');
    return isBetween(day, from, to);
  }
  return !Number(days) || day >= daysAgo(Number(days));
}
