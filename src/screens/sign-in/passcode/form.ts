import { PASSCODE_LENGTH } from '@/features/account/passcode';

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
  sentTo: 'Check your email, we’ve sent a one-time passcode to: ',
  passcodeLabel: 'Enter your one-time passcode',
  verifyButton: 'Continue',
  arrivalHint: 'It may take a few moments for your passcode to arrive to your inbox.',
  resendButton: 'Re-send email',
  spamHint: 'Don’t see the email? Please remember to check your spam folder',
} as const;

export const generateFormValidationRules = {
  required: generateFormDetails.emailRequired,
  validate: (email: string) => validateEmail(email).message || true,
};

const exactLength = { value: PASSCODE_LENGTH, message: 'Your passcode must be 6 characters.' };

export const verifyFormValidationRules = {
  required: 'Please provide one-time passcode',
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
