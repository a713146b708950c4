import { Validators } from './validators';

type Test = {
  [Name in keyof typeof Validators]: (typeof Validators)[Name] extends (text: string) => boolean
    ? Name
    : never;
}[keyof typeof Validators];

const cases: [Test, accepted: string[], refused: string[]][] = [
  ['mobileValidator', ['6123456789'], ['5123456789', '09123456789', '+919123456789', '9123456789\n']],
  ['mobilevalidate', ['09123456789', '9123456789'], ['009123456789']],
  ['emailValidator', ['a.b+c@mail.site.in'], ['a@site', 'a b@site.in', 'a@b@site.in']],
  [
    'emailRegistrationValidator',
    ['a.b@site.in', '"a b"@site.in', 'a@[10.0.0.1]'],
    ['a@zovimo.example', 'a..b@site.in', 'a@site.i', 'a@10.0.0.1'],
  ],
  ['passwordlValidator', ['Abcde1!'], ['abcde1!', 'Abcdef!', 'Abcdef1', 'Ab1!', 'Abcdefghi1!']],
  ['regPasswordlValidator', ['Abcdefghijkl1!'], ['Ab1!']],
  ['alphaNumericValidator', ['', 'Asha Rao'], ['Asha1']],
  ['isAlphaBet', ['', 'Asha Rao'], ['Asha-Rao']],
  ['panValidator', ['abcde1234f', 'ABCDE1234F'], ['ABCDE12345', 'ABCDE1234FF']],
  ['aadharValidator', ['234567890123'], ['134567890123', '23456789012']],
  ['onlyNumberValidator', ['', '0123'], ['1.5', '-1']],
  ['gstinValidator', ['GST: 27ABCDE1234F1Z5!'], ['27abcde1234f1z5']],
  ['nameValidator', ['', 'Asha Rao 2'], ["D'Souza", 'Rao-Iyer', 'a\\b', 'a]b']],
  ['ifscValidator', ['HDFC0001234', 'hdfc0abc123'], ['HDFC1001234']],
  ['isSpecialCharacterValidator', ['Ab1()+=._-'], ['', 'a b', 'a@b']],
  ['badWordCharacterValidator', ['You IDIOT!', 'a son of a bitch'], ['idiotic', '']],
  ['isVehicleNumber', ['MH12AB1234', 'DL01C0001'], ['mh12ab1234', 'MH12ABC1234']],
];
test.each(cases)('%s', (name, accepted, refused) => {
  expect(accepted.filter((text) => !Validators[name](text))).toEqual([]);
  expect(refused.filter((text) => Validators[name](text))).toEqual([]);
});

test.each([
  ['a b', 'Password must not contain Whitespaces.'],
  ['abc', 'Password must have atleast one UpperCase Character.'],
  ['ABC', 'Password must have atleast one LowerCase Character.'],
  ['Abc', 'Password must contain atleast one Digit.'],
  ['Abcdef1.()', 'Password must contain at least one special character'],
  ['Abcde1@', 'Password must be 8-16 characters long.'],
  ['Abcdefghijklmno1@', 'Password must be 8-16 characters long.'],
  ['Abcdef1@', null],
])('the password %s: %s', (password, message) => {
  expect(Validators.checkPasswordValidity(password)).toBe(message);
});
