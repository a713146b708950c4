/*
 * Tries the password checks with a matching repetition, so that the rows show the borders of
 * length (five and six characters, sixteen and seventeen), the forbidden name and the demand for
 * mixed characters.
 */
import { findFault } from '../../../components/kit/validation';
import { checks } from './passwordChange';

test.each([
  ['12345', 'Fresh#1', 'Password should be more than 6 character'],
  ['123456', 'Fresh#1', undefined],
  ['123456', 'Fre sh#1', undefined],
  ['123456', 'Fresh#1234567890', undefined],
  ['123456', 'Fresh#12345678901', 'Password should not be more than 16 character'],
  ['123456', 'ZoVimo#1', 'Password should not contains Zovimo'],
  ['123456', 'fresh#1', expect.stringContaining('alphanumeric')],
  ['123456', 'Fresh_1', expect.stringContaining('alphanumeric')],
])('from %s to %s', (old, password, fault) => {
  expect(findFault({ old, password, repeated: password }, checks)).toEqual(fault);
});
