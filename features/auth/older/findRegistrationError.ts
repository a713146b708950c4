import { type Check, findFault } from '../../../components/kit/validation';
import { Validators } from '../../../utils/validators';

export type Registration = {
  name: string;
  mobile: string;
  email: string;
  password: string;
  /** The referral code. */
  pincode: string;
  hasAgreed: boolean;
};

const checks: Check<Registration>[] = [
  [({ name }) => !name, 'Please enter full name'],
  [({ name }) => name.length < 2, 'Name should be minimum 2 characters'],
  [({ name }) => !Validators.isAlphaBet(name), 'Only alphabet allowed in name'],
  [({ mobile }) => !mobile, 'Please enter mobile number'],
  [({ mobile }) => mobile.length < 10, 'Please enter 10 digit mobile number'],
  [({ mobile }) => !Validators.mobileValidator(mobile), 'Please enter valid  mobile number'],
  [({ email }) => !email, 'Please enter email id'],
  [({ email }) => !Validators.emailValidator(email), 'Please enter valid email id'],
  [({ password }) => !password, 'Please enter password'],
  [({ password }) => password.length < 6, 'Password should be more than 6 character'],
  [({ password }) => password.toUpperCase().includes('ZOVIMO'), 'Password should not contains Zovimo'],
  [
    ({ password }) => !Validators.regPasswordlValidator(password),
    'Password should be alphanumeric and must contain atleast one uppercase, lowercase and special character',
  ],
  [({ pincode }) => !pincode, 'Please enter referral code'],
  [({ pincode }) => pincode.length < 3, 'Referral code should be minimum 3 characters'],
  [({ pincode }) => !/^\w+$/.test(pincode), 'Referral code should be alphanumeric '],
  [({ hasAgreed }) => !hasAgreed, 'Please agree to the terms and conditions '],
];

export const findRegistrationError = (entries: Registration) => findFault(entries, checks);
