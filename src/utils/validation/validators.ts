import { ERROR_MESSAGE } from '@/config';

import { BLOCKED_PHONE_REGEX, EMAIL_REGEX, NAME_REGEX, PHONE_REGEX, POSTCODE_REGEX } from './patterns';

export type ValidationResult = { isValid: true; error?: undefined } | { isValid: false; error: string };
type PasswordMode = 'register' | 'reset' | 'sign-in';

const VALID: ValidationResult = { isValid: true };
const invalid = (error: string): ValidationResult => ({ isValid: false, error });

const matching =
  (pattern: RegExp, whenEmpty: string, whenWrong: string) =>
  (text: string): ValidationResult => {
    if (!text) return invalid(whenEmpty);
    return pattern.test(text) ? VALID : invalid(whenWrong);
  };

export const validateEmail = matching(EMAIL_REGEX, ERROR_MESSAGE.EMAIL_REQUIRED, ERROR_MESSAGE.EMAIL_INVALID);
export const validatePhoneNumber = matching(
  PHONE_REGEX,
  ERROR_MESSAGE.PHONE_REQUIRED,
  ERROR_MESSAGE.PHONE_INVALID,
);
export const validateFullName = matching(NAME_REGEX, ERROR_MESSAGE.NAME_REQUIRED, ERROR_MESSAGE.NAME_INVALID);
export const validatePostcode = matching(
  POSTCODE_REGEX,
  ERROR_MESSAGE.POSTCODE_REQUIRED,
  ERROR_MESSAGE.POSTCODE_INVALID,
);

const PASSWORD_INGREDIENTS = [/[^\s\w]/, /\d/, /[A-Z]/, /[a-z]/];

const isStrongPassword = (password: string) =>
  password.length >= 8 && password.length <= 64 && PASSWORD_INGREDIENTS.every((kind) => kind.test(password));

export function validatePassword(password: string, mode: PasswordMode): ValidationResult {
  if (!password) {
    return invalid(
      mode === 'register' ? ERROR_MESSAGE.PASSWORD_REQUIRED : ERROR_MESSAGE.PASSWORD_REQUIRED_NEW,
    );
  }
  // Existing passwords may be older than the strength rule.
  if (mode === 'sign-in' || isStrongPassword(password)) return VALID;
  return invalid(ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG);
}

export function validateYourSituation(
  option: { value?: string | null } | null | undefined,
): ValidationResult {
  return option?.value ? VALID : invalid(ERROR_MESSAGE.YOUR_SITUATION_NOT_SELECTED);
}

export const isValidEmail = (text: string) => EMAIL_REGEX.test(text);
export const isValidFullName = (text: string) => NAME_REGEX.test(text);
const isBlockedPhoneNumber = (text: string) => BLOCKED_PHONE_REGEX.test(text.replace(/[\s()-]/g, ''));
export const isValidPhoneNumber = (text: string) => !isBlockedPhoneNumber(text) && PHONE_REGEX.test(text);
