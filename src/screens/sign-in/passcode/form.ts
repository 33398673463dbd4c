import { PASSCODE_ERROR, PASSCODE_LENGTH } from '@/features/account/passcode';

import { validateEmail } from '../validators';

export type PasscodeForm = { email: string; passcode: string };

export const generateFormDetails = {
  emailLabel: 'Email address',
  emailRequired: 'Enter your email address',
  sendButton: 'Send one-time passcode',
  passwordButton: 'Use password instead',
} as const;

export const verifyFormDetails = {
  heading: 'Verify your one-time passcode',
  verifyButton: 'Continue',
} as const;

export const generateFormValidationRules = {
  required: generateFormDetails.emailRequired,
  validate: (email: string) => validateEmail(email).message || true,
};

const exactLength = { value: PASSCODE_LENGTH, message: 'Your passcode must be 6 characters.' };

export const verifyFormValidationRules = {
  required: PASSCODE_ERROR.missing,
  minLength: exactLength,
  maxLength: exactLength,
};

export const oneTimePasscodeTestID = {
  emailInput: 'generate-one-time-passcode-form-email-input',
  nativeEmailInput: 'generate-one-time-passcode-form-native-email-input',
  generateOtpButton: 'generate-one-time-passcode-form-generate-button',
  usePasswordButton: 'generate-one-time-passcode-form-use-password-button',
  termsAndPrivacy: 'generate-one-time-passcode-form-terms-and-privacy',
  otpInput: 'verify-one-time-passcode-form-otp-input',
  nativeOtpInput: 'verify-one-time-passcode-form-native-otp-input',
  marketingPreference: 'verify-one-time-passcode-marketing-preference',
  termsAndConditions: 'verify-one-time-passcode-terms-and-conditions',
} as const;
