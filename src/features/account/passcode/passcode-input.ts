import type { TextInputProps } from '@/design-system/text-input';

export const PASSCODE_LENGTH = 6;

/** What makes a text field a passcode field. Codes may hold letters, so the keyboard is not the number pad. */
export const PASSCODE_INPUT_PROPS = {
  label: 'Enter your one-time passcode',
  // Mails and people group a code ("123 456"), and `maxLength` would count the blanks and cut its end off.
  tidy: (text) => text.replace(/[^a-z\d]/gi, '').slice(0, PASSCODE_LENGTH),
  autoCapitalize: 'characters',
  autoComplete: 'one-time-code',
  autoFocus: true,
} satisfies TextInputProps;

export const PASSCODE_ERROR = {
  missing: 'Please provide one-time passcode',
  notSent: 'Failed to generate one-time passcode. Please try again.',
  notVerified: 'Failed to verify one-time passcode. Please try again.',
} as const;
