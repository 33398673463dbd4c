import { ERROR_MESSAGE } from '@/config';

import {
  isValidPhoneNumber,
  validateEmail,
  validateFullName,
  validatePassword,
  validatePhoneNumber,
  validatePostcode,
  validateYourSituation,
  type ValidationResult,
} from '.';

const passes = (validate: (text: string) => ValidationResult) => (text: string) => validate(text).isValid;

test.each([
  {
    field: 'name',
    isValid: passes(validateFullName),
    good: ['J Smith', " Zoë O'Neil ", 'Mary-Jane D’Arcy', 'Paul Smith Jr.', '李 明', 'अमित शर्मा'],
    bad: ['John', 'John 5mith', 'John -Smith', 'John Smith-', ' '],
  },
  {
    field: 'e-mail address',
    isValid: passes(validateEmail),
    good: ["o'neil+homes@Mail.example.co.uk", '"a\\"b"@example.com', 'a@[10.0.0.1]'],
    bad: [' a@example.com', 'a..b@example.com', 'a@example', 'a@example.c', 'a@-example.com'],
  },
  {
    field: 'phone number',
    isValid: isValidPhoneNumber,
    good: ['(020) 1234 5678', '+44 (0) 20 1234 5678', '07624 123456'],
    bad: ['123456', '07012 345678', '+44 7612 345678', '020 1234 567a'],
  },
  {
    field: 'postcode',
    isValid: passes(validatePostcode),
    good: ['sw1a1aa', 'GIR 0AA'],
    bad: ['SW1A  1AA', 'OX1'],
  },
  {
    field: 'new password',
    isValid: passes((text) => validatePassword(text, 'register')),
    good: ['Abcdef1!', 'Abcdef1é'],
    bad: ['Abcde1!', 'Abcdef1_', 'abcdef1!', 'Abcdef1!'.padEnd(65, 'a')],
  },
])('tells a good $field from a bad one', ({ isValid, good, bad }) => {
  expect([...good, ...bad].filter(isValid)).toEqual(good);
});

test.each([
  [validateEmail('ADA@EXAMPLE.COM'), undefined],
  [validateEmail(''), 'Email address required'],
  [validateEmail(' '), 'Please enter a valid email address'],
  [validateEmail('ada@example.com '), 'Please enter a valid email address'],
  // Any password is good enough to try signing in with.
  [validatePassword('x', 'sign-in'), undefined],
  [validatePassword('', 'sign-in'), 'This field is required'],
  [validatePassword('', 'reset'), 'This field is required'],
  [validatePassword('', 'register'), 'Password required'],
  [validatePassword('Abcdef1é', 'register'), undefined],
  [validatePassword('Abcdef1_', 'register'), ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG],
  [validateFullName('Ada'), ERROR_MESSAGE.NAME_INVALID],
  [validatePhoneNumber('123456'), ERROR_MESSAGE.PHONE_INVALID],
  [validatePostcode('GIR0AA'), undefined],
  [validateYourSituation({ value: '' }), ERROR_MESSAGE.YOUR_SITUATION_NOT_SELECTED],
])('case %#: a wrong value comes with the text that says why', (result, error) => {
  expect(result).toEqual({ isValid: error === undefined, error });
});

test('a long name that fails at its end does not hold the thread', () => {
  const start = Date.now();
  expect(validateFullName(`John ${'a'.repeat(2000)} ${'b.c '.repeat(500)}!`).isValid).toBe(false);
  expect(Date.now() - start).toBeLessThan(1000);
});
