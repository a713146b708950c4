import settings from 'app-settings';

import { groupDigits } from './amounts';
import { escapeRegExp, text, toTitleCase } from './strings';

const matches = (pattern: RegExp) => (text: string) => pattern.test(text);

/** An amount with commas, its fraction as given. No amount gives the empty text. */
export const currencyFormatter = (value?: number | string | null) => groupDigits(text(value));

const isAlphaBet = matches(/^[a-zA-Z ]*$/);

/** Letters, digits and ( ) + = . _ - only. In a password, none of these counts as special. */
const isSpecialCharacterValidator = matches(/^[a-zA-Z\d()+=._-]+$/);

const PASSWORD_RULES: [isBroken: (text: string) => boolean, message: string][] = [
  [matches(/\s/), 'Password must not contain Whitespaces.'],
  [matches(/^[^A-Z]*$/), 'Password must have atleast one UpperCase Character.'],
  [matches(/^[^a-z]*$/), 'Password must have atleast one LowerCase Character.'],
  [matches(/^\D*$/), 'Password must contain atleast one Digit.'],
  [isSpecialCharacterValidator, 'Password must contain at least one special character'],
  [({ length }) => length < 8 || length > 16, 'Password must be 8-16 characters long.'],
];

const isEmailAddress = matches(
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/,
);

/** Whether the address is one of the company's own. */
export const isOwnMail = (text: string) =>
  settings.ownMailDomains.some((domain) => text.endsWith(`@${domain}`));

/** What forms ask of a text before they send it. Each screen has messages of its own. */
export const Validators = {
  mobileValidator: matches(/^[6-9]\d{9}$/),
  emailValidator: matches(/^[\w.+-]+@[a-zA-Z\d-]+\.[a-zA-Z\d.-]+$/),
  /** An address that isn't the company's own. */
  emailRegistrationValidator: (text: string) => isEmailAddress(text) && !isOwnMail(text),
  passwordlValidator: matches(/^(?=.*\d)(?=.*[A-Z])(?=.*[^a-zA-Z\d]).{6,10}$/),
  regPasswordlValidator: matches(/^(?=.*\d)(?=.*[A-Z])(?=.*[^a-zA-Z\d]).{6,}$/),
  /** The message of the first rule that a new password breaks, or null. */
  checkPasswordValidity: (text: string) => PASSWORD_RULES.find(([isBroken]) => isBroken(text))?.[1] ?? null,
  currencyFormatter,
  alphaNumericValidator: isAlphaBet,
  panValidator: matches(/^[a-zA-Z]{5}\d{4}[a-zA-Z]$/),
  aadharValidator: matches(/^[2-9]\d{11}$/),
  onlyNumberValidator: matches(/^\d*$/),
  gstinValidator: matches(/\d{2}[A-Z]{5}\d{4}[A-Z]\dZ[A-Z\d]/),
  mobilevalidate: matches(/^0?[6-9]\d{9}$/),
  nameValidator: matches(/^[^`!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?~]*$/),
  ifscValidator: matches(/^[a-zA-Z\d]{4}0[a-zA-Z\d]{6}$/),
  isSpecialCharacterValidator,
  badWordCharacterValidator: (text: string) =>
    settings.offensiveWords.some((word) => new RegExp(`\\b${escapeRegExp(word.trim())}\\b`, 'i').test(text)),
  isAlphaBet,
  isVehicleNumber: matches(/^[A-Z]{2}\d{2}[A-Z]{1,2}\d{4}$/),
  capitalizeFirstLetter: (text: string) => toTitleCase(text),
};
