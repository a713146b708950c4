import { cleanName, fullName, isSameName, nameOnRecord, splitName } from './names';

test('a missing name leaves no blank behind', () => {
  expect(fullName({ first_name: 'Sunita', last_name: null })).toBe('Sunita');
  const partner = { first_name: 'Anil', middle_name: 'K', last_name: 'Rao' };
  expect([fullName(partner), nameOnRecord(partner)]).toEqual(['Anil Rao', 'Anil K Rao']);
});

test.each([
  ['Ravi', 'Ravi', ''],
  [' Ravi ', 'Ravi', ''],
  ['ANIL  KUMAR RAO', 'ANIL KUMAR', 'RAO'],
  ['', '', ''],
])('%p is split into %p and %p', (name, first_name, last_name) => {
  expect(splitName(name)).toEqual({ first_name, last_name });
});

test.each([
  ['MR. Anil  Kumar', 'anil kumar'],
  ['Smt Drishti\tCsaba ', 'drishti csaba'],
])('%p is compared as %p', (name, cleaned) => {
  expect(cleanName(name)).toBe(cleaned);
});

test.each([
  ['Mr Anil Rao', 'RAO  ANIL', true],
  ['Anil K Rao', 'Anil Rao', false],
  ['Ram Ram', 'Ram Lal', false],
])('%p and %p are the same name: %p', (a, b, same) => {
  expect(isSameName(a, b)).toBe(same);
});
