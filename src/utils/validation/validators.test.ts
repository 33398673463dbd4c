import { ERROR_MESSAGE } from '@/config';
import { tidyEmail, tidyNumber, tidyPhoneNumber, tidyPostcode } from '@/utils/tidy';

import {
  isValidPhoneNumber,
  validateEmail,
  validateFullName,
  validatePassword,
  validatePostcode,
  type ValidationResult,
} from '.';

const passes = (validate: (text: string) => ValidationResult) => (text: string) => validate(text).isValid;

test.each([
  {
    field: 'name',
    isValid: passes(validateFullName),
    good: [
      ...['J Smith', " Zoë O'Neil ", 'Mary-Jane D’Arcy', 'Paul Smith Jr.', '李 明', 'अमित शर्मा'],
      ...["Jan van 't Hoff", "Sean O' Brien", 'Sinéad O‘Connor', 'علی\u200cرضا احمدی'],
    ],
    bad: ['John', 'John 5mith', 'John -Smith', 'John Smith-', "John '", 'John (Jack) Smith', ' '],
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
    good: ['Abcdef1!', 'Abcdef1é', 'Abcdef1!'.padEnd(64, 'a')],
    bad: ['Abcde1!', 'Abcdef1_', 'abcdef1!', 'Abcdef1!'.padEnd(65, 'a')],
  },
])('tells a good $field from a bad one', ({ isValid, good, bad }) => {
  expect([...good, ...bad].filter(isValid)).toEqual(good);
});

test.each([
  [tidyPhoneNumber, '+44 (0)20.7946.0000', '+44 (0)20 7946 0000'],
  [tidyPhoneNumber, '\u202a020\u00a07946–0000\u202c', '020 7946-0000'],
  [tidyPhoneNumber, '٠٧٧٠٠ ٩٠٠١٢٣', '07700 900123'],
  [tidyNumber, '\u202a£٤٥٠٬٠٠٠٫٥\u202c', '£450,000.5'],
  [tidyEmail, '\u00a0ada@example.\u200bcom ', 'ada@example.com'],
  [tidyPostcode, 'İG1\u00a01AA ', 'IG1 1AA'],
  [tidyPostcode, 'OX2  6RJ.', 'OX2 6RJ'],
])('%O makes of %j what can be checked', (tidy, text, tidied) => {
  expect(tidy(text)).toBe(tidied);
});

test('an empty field is missing, a blank one is wrong', () => {
  expect(validateEmail('').error).toBe(ERROR_MESSAGE.EMAIL_REQUIRED);
  expect(validateEmail(' ').error).toBe(ERROR_MESSAGE.EMAIL_INVALID);
});

test.each([
  ['register', 'Password required'],
  ['reset', 'This field is required'],
  ['sign-in', 'This field is required'],
] as const)('without a password, "%s" says "%s"', (mode, error) => {
  expect(validatePassword('', mode)).toEqual({ isValid: false, error });
});

test('any password is good enough to try signing in with', () => {
  expect(validatePassword('a', 'sign-in').isValid).toBe(true);
});

test('a long name that fails at its end does not hold the thread', () => {
  const start = Date.now();
  expect(validateFullName(`John ${'a'.repeat(2000)} ${'b.c '.repeat(500)}!`).isValid).toBe(false);
  expect(Date.now() - start).toBeLessThan(1000);
});
