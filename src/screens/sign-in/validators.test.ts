import { ERROR_MESSAGE } from '@/config';

import {
  validateEmail,
  validateFullName,
  validatePassword,
  validatePhoneNumber,
  validatePostcode,
  validateYourSituation,
} from './validators';

test.each([
  [validateEmail('ADA@EXAMPLE.COM'), ''],
  [validateEmail(''), 'Email address required'],
  [validateEmail('ada@example.com '), 'Please enter a valid email address'],
  [validatePassword('x', 'sign-in'), ''],
  [validatePassword('', 'sign-in'), 'Password required'],
  [validatePassword('', 'register'), 'Password required'],
  [validatePassword('Abcdef1é', 'register'), ''],
  [validatePassword('Abcdef1_', 'register'), ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG],
  [validateFullName('Ada'), ERROR_MESSAGE.NAME_INVALID],
  [validatePhoneNumber('123456'), ERROR_MESSAGE.PHONE_INVALID],
  [validatePostcode('GIR0AA'), ''],
  [validateYourSituation({ value: '' }), ERROR_MESSAGE.YOUR_SITUATION_NOT_SELECTED],
])('case %#: the result carries its text as the message', (result, message) => {
  expect(result).toEqual({ isValid: message === '', message });
});
