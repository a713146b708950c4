import type { SearchListItem } from '../../config/masterLists';
import { getMonthNames } from '../../utils/dates';

/** One entry for each number from the first to the last; the number is its id. */
export function numbers(
  first: number,
  last: number,
  name: (number: number) => string | number = (number) => number,
  step = 1,
) {
  const entries: SearchListItem[] = [];
  for (let id = first; id <= last; id += step) entries.push({ id, name: name(id) });
  return entries;
}

export const years = (number: number) => `${number} years`;

export const ageArray = numbers(0, 35, (id) => `${id + 25} Year`);

export const childAgeArray: SearchListItem[] = [
  { id: '0', name: 'Select' },
  { id: '1', name: '91 days.' },
  ...numbers(2, 26, (id) => `${id - 1} yrs.`).map((entry) => ({ ...entry, id: String(entry.id) })),
];

/** The no-claim bonus grows with the vehicle's age in years. Without an age, every slab is open. */
export function ncbSlabs(slabs: SearchListItem[], age = NaN) {
  if (age < 0) return [];
  return age < 5 ? slabs.slice(0, Math.max(age, 1)) : slabs;
}

/** Parents (5 and 6) are older than the partner (1), the spouse (2) or a member not chosen yet. */
export function memberAges(relation: unknown) {
  const id = Number(relation);
  if ([0, 1, 2].includes(id)) return numbers(1, 82, (number) => `${number + 17} yrs.`);
  return [5, 6].includes(id) ? numbers(1, 64, (number) => `${number + 35} yrs.`) : [];
}

export const protectionTerms = (age: unknown) => [
  ...numbers(Number(age) + 5, 85),
  { id: 99, name: 'Whole Life' },
];

/** The given year and the next. */
export const twoYears = (year: unknown) => numbers(Number(year), Number(year) + 1);

/** A month's statement is out on the 9th of the next one. */
function latestStatement() {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth() - (today.getDate() > 8 ? 1 : 2));
}

const FIRST_STATEMENT = { year: 2018, month: 4 };

export const passbookYears = () => numbers(FIRST_STATEMENT.year, latestStatement().getFullYear(), String);

export function passbookMonths(year: unknown) {
  const latest = latestStatement();
  const first = Number(year) === FIRST_STATEMENT.year ? FIRST_STATEMENT.month : 1;
  const last = Number(year) === latest.getFullYear() ? latest.getMonth() + 1 : 12;
  return numbers(first, last, (month) => getMonthNames(month) ?? month);
}
