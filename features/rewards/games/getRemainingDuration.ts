const twoDigits = (count: number) => String(count).padStart(2, '0');
const named = (count: number, unit: string) => `${twoDigits(count)} ${unit}${count === 1 ? '' : 's'}`;

/**
 * The time left until a moment: 0 within a second of it, the empty text once it is over or when it can't be read.
 * `offsetMs` is taken off the moment.
 */
export function getRemainingDuration(expiry?: string | null, offsetMs = 0): string | 0 {
  const left = Math.trunc((Date.parse(expiry ?? '') - offsetMs - Date.now()) / 1000);
  if (left === 0) return 0;
  const days = Math.trunc(left / 86_400);
  const hours = Math.trunc(left / 3600) % 24;
  const minutes = Math.trunc(left / 60) % 60;
  const seconds = left % 60;
  const showsSeconds = days === 0 && seconds > 0;
  return [
    days > 0 && `${named(days, 'Day')} : `,
    hours > 0 && `${named(hours, 'Hr')} : `,
    minutes > 0 && named(minutes, ' Min') + (showsSeconds ? ' : ' : ''),
    showsSeconds && `${twoDigits(seconds)} Sec`,
  ]
    .filter(Boolean)
    .join('');
}
