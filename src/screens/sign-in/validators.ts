import { ERROR_MESSAGE, type AuthenticationType } from '@/config';
import * as shared from '@/utils/validation';

/** `message` is empty when the value is valid. */
export type Validation = { isValid: boolean; message: string };

const withMessage =
  <Args extends unknown[]>(validate: (...args: Args) => shared.ValidationResult) =>
  (...args: Args): Validation => {
    const { isValid, error = '' } = validate(...args);
    return { isValid, message: error };
  };

export const validateEmail = withMessage(shared.validateEmail);
/** @internal */
export const validatePhoneNumber = withMessage(shared.validatePhoneNumber);
/** @internal */
export const validateFullName = withMessage(shared.validateFullName);
/** @internal */
export const validatePostcode = withMessage(shared.validatePostcode);
/** @internal */
export const validateYourSituation = withMessage(shared.validateYourSituation);

export const validatePassword = withMessage((password: string, type: AuthenticationType) =>
  password
    ? shared.validatePassword(password, type)
    : { isValid: false, error: ERROR_MESSAGE.PASSWORD_REQUIRED },
);
