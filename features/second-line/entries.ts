import type { Check } from '../../components/kit/validation';
import { text } from '../../utils/strings';
import { Validators } from '../../utils/validators';
import type { ProfileUser } from '../auth/slices/user';
import type { BXRegistrationRequest } from './actions/bryxo';
import type { BXKycDetail } from './slices/bryxo';

export const PIN_LENGTH = 6;

const pinChecks: Check<{ password: string }>[] = [
  [({ password }) => password.length !== PIN_LENGTH, 'Password should be at least  6 digit '],
  [({ password }) => !Validators.isSpecialCharacterValidator(password), 'password dont allow -,space '],
];

export type SignIn = { username: string; password: string };

export const signInChecks: Check<SignIn>[] = [
  [({ username }) => !username, 'Please enter email id'],
  [({ password }) => !password, 'Please enter password'],
  ...pinChecks,
];

/** What the platform knows of the partner; the PIN and his consent are still to come. */
export const enrollmentOf = (user: ProfileUser = {}): BXRegistrationRequest => ({
  email: text(user.email),
  mobile: text(user.mobile),
  aadhaar_number: text(user.userprofile?.aadhar_number),
  pan_number: text(user.userprofile?.pan_number),
  is_tnc_accepted: false,
  password: '',
  additional_detail: {
    name: user.first_name ?? undefined,
    executive_code: user.executive_code ?? undefined,
  },
});

export const enrollmentChecks: Check<BXRegistrationRequest>[] = [
  [({ aadhaar_number }) => !aadhaar_number, 'Enter aadhar number'],
  [({ aadhaar_number }) => aadhaar_number.length !== 12, 'Enter 12 digit aadhar Number'],
  [({ pan_number }) => !pan_number, 'Enter pan number'],
  [({ pan_number }) => pan_number.length !== 10, 'Enter 10 digit pan  Number'],
  [({ pan_number }) => !Validators.panValidator(pan_number), 'Enter valid pan number'],
  [({ password }) => !password.replaceAll(',', ''), 'Enter password'],
  ...pinChecks,
  [({ is_tnc_accepted }) => !is_tnc_accepted, 'Please agree to the terms conditions before proceeding'],
];

type Flag = Extract<keyof BXKycDetail, `is_${string}`>;

export const isProven = (detail: BXKycDetail, ...flags: Flag[]) =>
  flags.every((flag) => detail[flag] === true);
