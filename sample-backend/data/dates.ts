import dayjs from 'dayjs';

/** "YYYY-MM-DD" on the server's own calendar. */
export const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

/** This very second, as the records of the backend write it. */
export const now = () => dayjs().format('YYYY-MM-DDTHH:mm:ss');

/** Any of the forms that the app sends: DD/MM/YYYY, DD-MM-YYYY, YYYY-MM-DD, or the month first where told. */
export function readDay(text: string | undefined, isMonthFirst = false) {
  const parts = (text ?? '').split(/[-/]/);
  if (parts.length !== 3 || parts.some((part) => !/^\d+$/.test(part))) return undefined;
  const [year, month, day] =
    parts[0].length === 4 ? parts : isMonthFirst ? [parts[2], parts[0], parts[1]] : [...parts].reverse();
  return `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
}
