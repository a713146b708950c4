import dayjs from 'dayjs';

/** Writes a day that a service gave as YYYY-MM-DD; what can't be read stays as it came. */
export function writeDay(text?: string | null, format = 'DD-MM-YYYY') {
  const day = dayjs(text);
  return text && day.isValid() ? day.format(format) : (text ?? '');
}
