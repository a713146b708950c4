import { amountInWords, formatNumberToIndianUnits, retunAmountForamte } from './amounts';
import { currencyFormatter } from './validators';

test.each([
  [123, '123'],
  ['1234', '1,234'],
  [1234567, '12,34,567'],
  [123456789, '12,34,56,789'],
  [-123, '-123'],
  [-12345, '-12,345'],
  [1234.5678, '1,234.5678'],
  [undefined, ''],
])('groups %s as %s', (value, text) => {
  expect(currencyFormatter(value)).toBe(text);
});

test.each([
  [999.5, 999.5],
  [1000.75, '1,000'],
  ['12345', '12,345'],
  [12345678, '1,23,45,678'],
  [-5, 0],
  ['n/a', 0],
])('shows the amount %s as %s', (amount, shown) => {
  expect(retunAmountForamte(amount)).toBe(shown);
});

test('shortens large amounts', () => {
  expect([25e6, 99_999_999, 999_999, 150_000, 1200, 999].map(formatNumberToIndianUnits)).toEqual([
    '2.5 Cr',
    '10.0 Cr',
    '10.0 L',
    '1.5 L',
    '1.2 K',
    '999',
  ]);
});

test.each([
  ['0', 'zero'],
  ['0020', 'twenty'],
  [120050, 'one lakh twenty thousand and fifty'],
  [10000000, 'one crore'],
  ['999999999', 'ninety nine crore ninety nine lakh ninety nine thousand nine hundred and ninety nine'],
  [1100013, 'eleven lakh and thirteen'],
])('reads %s as "%s"', (amount, words) => {
  expect(amountInWords(amount)).toBe(words);
});
