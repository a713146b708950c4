import { removeNonAscii, stringFormat, toTitleCase } from './strings';

const mail = 'mailto:{email}?subject={subject}';

test.each([
  [mail, { email: 'a@b.in' }, 'mailto:a@b.in?subject={subject}'],
  [mail, undefined, mail],
  ['{0} of {1}, {0}', ['1', '2'], '1 of 2, 1'],
  ['/{USER_ID}/{user_id}', { user_id: 7 }, '/7/7'],
  ['{a.b} {axb}', { 'a.b': '$& $1' }, '$& $1 {axb}'],
  ['[{none}] [{nothing}]', { none: undefined, nothing: null }, '[] [null]'],
])('fills %s with %j', (template, params, text) => {
  expect(stringFormat(template, params)).toBe(text);
});

test('cleans names and texts', () => {
  expect(['aBC', '', undefined, 5].map(toTitleCase)).toEqual(['ABC', '', undefined, 5]);
  expect([null, '', 12, '₹ 5\tOK é😀~'].map(removeNonAscii)).toEqual([false, false, '12', ' 5OK ~']);
});
