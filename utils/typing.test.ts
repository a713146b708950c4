import { mobile, mobileOrText, rupees } from './typing';

test.each([
  ['+91 98765 43210', '9876543210'],
  ['\u202a+91 98765\u00a043210\u202c', '9876543210'],
  ['098765 43210', '9876543210'],
  ['91-9876543210', '9876543210'],
  ['0091 9198765432', '9198765432'],
  ['98765 43210 / 98', '9876543210'],
  ['+971 50 123 4567', '+971501234567'],
])('the pasted mobile number %j', (pasted, number) => expect(mobile(pasted)).toBe(number));

test.each([
  ['9198765432', '9198765432'],
  ['09198765432', '9198765432'],
  ['+919198765432', '9198765432'],
])('%s typed digit by digit', (keys, number) =>
  expect([...keys].reduce((text, key) => mobile(text + key), '')).toBe(number),
);

test.each([
  ['₹ 5,00,000.00', '500000'],
  ['Rs.1,250.5/-', '1250'],
])('the pasted amount %j', (pasted, amount) => expect(rupees(pasted)).toBe(amount));

test('what is no number stays as it was typed', () =>
  expect([' 7star@example.in', '+91 98765 43210'].map(mobileOrText)).toEqual([
    '7star@example.in',
    '9876543210',
  ]));
