import dayjs from 'dayjs';

const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** The name of a month from 1 to 12. */
export const getMonthNames = (month: unknown) => MONTHS.find((_, index) => index + 1 === month);

/** A number's last two digits. */
export const formatInt = (number: number) => `0${number}`.slice(-2);

/**
 * Writes a date by a pattern of yyyy, MMM or MM, dd, HH or hh, mm, ss and z, each used once; phone's local time.
 * A date that can't be read gives the empty text.
 */
export function dateformat(date: Date, pattern?: string): string {
  if (Number.isNaN(date.getTime())) return '';
  const text = pattern || 'MM/dd/yyyy';
  const month = date.getMonth();
  const hours = date.getHours();
  const tokens = {
    yyyy: String(date.getFullYear()),
    dd: formatInt(date.getDate()),
    ...(text.includes('MMM') ? { MMM: MONTHS[month].slice(0, 3) } : { MM: formatInt(month + 1) }),
    HH: formatInt(hours),
    hh: formatInt(hours > 12 ? hours - 12 : hours),
    mm: formatInt(date.getMinutes()),
    ss: formatInt(date.getSeconds()),
    z: hours >= 12 ? 'PM' : 'AM',
  };
  return Object.entries(tokens).reduce((filled, [token, value]) => filled.replace(token, value), text);
}

/** A date whose UTC fields hold the time in India, whatever the phone's own zone is. */
export const inIndia = (instant: number) => new Date(instant + 5.5 * 3_600_000);

export const parseEpochToDate = (seconds: number) => new Date(Math.trunc(seconds) * 1000);

/** Today at midnight, moved by terms such as "-30D" or "+3y", separated by commas. */
export function calculateDate(spec: string): Date {
  const today = new Date();
  let year = today.getFullYear();
  let day = today.getDate();
  for (const term of spec.split(',')) {
    const amount = parseInt(term, 10) || 0;
    if (term.includes('D')) day += amount;
    else if (term.includes('y')) year += amount;
  }
  return new Date(year, today.getMonth(), day);
}

type DateLike = Date | string | number;

/** Whole years from a birth to a date. */
export function getAgeDiff(birth: DateLike, date: DateLike): number {
  const [from, to] = [new Date(birth), new Date(date)];
  const months = to.getMonth() - from.getMonth();
  const isBeforeBirthday = months < 0 || (months === 0 && to.getDate() < from.getDate());
  return to.getFullYear() - from.getFullYear() - (isBeforeBirthday ? 1 : 0);
}

export const getAgeInYears = (birth: DateLike) => getAgeDiff(birth, new Date());

/** Today's date in the year in which someone of this age was born, as "1994-3-5". */
export function getValidAge(age: number): string {
  const today = new Date();
  return [today.getFullYear() - age, today.getMonth() + 1, today.getDate()].join('-');
}

/** The day of the month as "1st", "12th", "22nd". */
export function getDateOrdinal(date: Date): string {
  const day = date.getDate();
  const isTeen = day >= 11 && day <= 13;
  return day + ((!isTeen && ['th', 'st', 'nd', 'rd'][day % 10]) || 'th');
}

const YEAR_FIRST = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?!\d)/;
const DAY_FIRST = /^(\d{1,2})[-/](\d{1,2})[-/](\d{4})(?!\d)/;

/** Reads DD/MM/YYYY, DD-MM-YYYY or YYYY-MM-DD, with or without a time behind it; nothing for a day that is none. */
export function readDay(text?: string | null) {
  const given = String(text ?? '').trim();
  const parts = YEAR_FIRST.exec(given)?.slice(1) ?? DAY_FIRST.exec(given)?.slice(1).reverse();
  if (!parts) return undefined;
  const day = dayjs(parts.join('-'));
  // Dayjs carries 31 February over into March.
  return day.month() + 1 === Number(parts[1]) && day.date() === Number(parts[2]) ? day : undefined;
}

/** Writes a day that a service gave as YYYY-MM-DD; what can't be read stays as it came. */
export function writeDay(text?: string | null, format = 'DD-MM-YYYY') {
  const day = dayjs(text);
  return text && day.isValid() ? day.format(format) : (text ?? '');
}

/** Writes a moment as "5:07 PM , 3rd Mar 2024"; what is none gives the empty text. */
export function writeMoment(text?: string | null) {
  const moment = dayjs(text ?? NaN);
  if (!moment.isValid()) return '';
  return `${moment.format('h:mm A')} , ${getDateOrdinal(moment.toDate())} ${moment.format('MMM YYYY')}`;
}

/** The last so many days up to today. Ask when the request is made: the app may have been open for days. */
export const lastDays = (days: number, format: string) =>
  [dayjs().subtract(days, 'day'), dayjs()].map((day) => day.format(format));

/** The coming so many days from today on. */
export const nextDays = (days: number, format: string) =>
  [dayjs(), dayjs().add(days, 'day')].map((day) => day.format(format));
