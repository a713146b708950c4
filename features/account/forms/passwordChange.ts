import type { Check } from '../../../components/kit/validation';

export type Passwords = { old: string; password: string; repeated: string };

const tooShort = 'Password should be more than 6 character';
const isStrong = (text: string) => /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[#?!@$%^&*-]).{6,}$/.test(text);

/** In the order in which the partner hears of them. */
export const checks: Check<Passwords>[] = [
  [({ old }) => !old, 'Please enter old password'],
  [({ old }) => old.length < 6, tooShort],
  [({ password }) => !password, 'Please enter new password'],
  [({ password }) => password.length < 6, tooShort],
  // The fields take more: a pasted password that they cut would be one that nobody knows.
  [({ password }) => password.length > 16, 'Password should not be more than 16 character'],
  [({ repeated }) => !repeated, 'Please confirm password'],
  [({ repeated }) => repeated.length < 6, tooShort],
  [({ password, repeated }) => password !== repeated, 'Password not match'],
  [({ password }) => password.toLowerCase().includes('zovimo'), 'Password should not contains Zovimo'],
  [
    ({ repeated }) => !isStrong(repeated),
    'Password should be alphanumeric and must contain atleastone uppercase, lowercase and special character',
  ],
];
