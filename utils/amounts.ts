/** Puts the commas of Indian amounts into the whole part of a number's text: 12,34,567.5 */
export const groupDigits = (text: string) =>
  text.replace(/^[+-]?\d+/, (whole) => whole.replace(/\B(?=(\d\d)*\d{3}$)/g, ','));

/** A whole amount with commas. Below 1,000 it stays as given; nothing, or less, is 0. */
export function retunAmountForamte(amount: number | string): number | string {
  const value = Number(amount);
  if (!(value > 0)) return 0;
  return value < 1000 ? amount : groupDigits(String(Math.trunc(value)));
}

const UNITS: [number, string][] = [
  [10_000_000, 'Cr'],
  [100_000, 'L'],
  [1000, 'K'],
];

function inUnits(amount: number | string, write: (count: number, unit: string) => string): string {
  const unit = UNITS.find(([size]) => Number(amount) >= size);
  return unit ? write(Number(amount) / unit[0], unit[1]) : String(amount);
}

/** A large amount in short: "2.5 Cr", "1.5 L", "1.2 K". A text that is no number stays as it is. */
export const formatNumberToIndianUnits = (amount: number | string) =>
  inUnits(amount, (count, unit) => `${count.toFixed(1)} ${unit}`);

/** Shorter still, to the next whole number: "3Cr", "2L", "12K". */
export const formatRecommendationAmount = (amount: number | string) =>
  inUnits(amount, (count, unit) => Math.round(count) + unit);

const ONES = [
  ...['', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve'],
  ...['thirteen', 'fourteen', 'fifteen', 'sixteen', 'seventeen', 'eighteen', 'nineteen'],
];
const TENS = ['', '', 'twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety'];

const belowHundred = (value: number) =>
  value < 20 ? ONES[value] : [TENS[Math.trunc(value / 10)], ONES[value % 10]].filter(Boolean).join(' ');

/** A whole amount of up to nine digits in words: "one lakh twenty thousand and fifty". */
export function amountInWords(amount: number | string): string {
  const [, crore, lakh, thousand, hundred, rest] = /(..)(..)(..)(.)(..)$/
    .exec(String(amount).padStart(9, '0'))!
    .map(Number);
  const groups = Object.entries({ crore, lakh, thousand, hundred }).filter(([, count]) => count);
  const words = groups.map(([unit, count]) => `${belowHundred(count)} ${unit}`);
  if (rest) words.push(words.length ? `and ${belowHundred(rest)}` : belowHundred(rest));
  return words.join(' ') || 'zero';
}
