import { findFault } from '../../components/kit/validation';
import { enrollmentChecks, enrollmentOf, signInChecks } from './entries';

const known = enrollmentOf({
  email: 'asha@example.in',
  mobile: '9000000001',
  userprofile: { aadhar_number: '999900001001', pan_number: 'ABCPS1001K' },
});
const whole = { ...known, password: '123456', is_tnc_accepted: true };

test.each([
  [whole, undefined],
  [{ ...whole, ...enrollmentOf({}) }, 'Enter aadhar number'],
  [{ ...whole, aadhaar_number: '99990000100' }, 'Enter 12 digit aadhar Number'],
  [{ ...whole, pan_number: '' }, 'Enter pan number'],
  [{ ...whole, pan_number: 'ABCPS1001' }, 'Enter 10 digit pan  Number'],
  [{ ...whole, pan_number: 'ABC1S1001K' }, 'Enter valid pan number'],
  [{ ...whole, password: ',,,,,,', is_tnc_accepted: false }, 'Enter password'],
  [{ ...whole, password: '12345' }, 'Password should be at least  6 digit '],
  [{ ...whole, password: '123 56' }, 'password dont allow -,space '],
  [{ ...whole, is_tnc_accepted: false }, 'Please agree to the terms conditions before proceeding'],
])('an enrollment of %j is told: %s', (enrollment, fault) => {
  expect(findFault(enrollment, enrollmentChecks)).toBe(fault);
});

test.each([
  ['asha', '123456', undefined],
  ['', '', 'Please enter email id'],
  ['asha', '', 'Please enter password'],
  ['asha', '12345', 'Password should be at least  6 digit '],
  ['asha', '123 56', 'password dont allow -,space '],
])('a sign-in as "%s" with "%s" is told: %s', (username, password, fault) => {
  expect(findFault({ username, password }, signInChecks)).toBe(fault);
});
