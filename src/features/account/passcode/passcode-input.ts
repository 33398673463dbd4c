import type { TextInputProps } from '@/design-system/text-input';
import { toPlainDigits } from '@/utils/tidy';

export const PASSCODE_LENGTH = 6;

/** A code within a copied sentence: six characters with a digit among them, or twice three digits. */
const CODE_IN_SENTENCE = /(?<![a-z\d])(?:(?=[a-z]*\d)[a-z\d]{6}|\d{3}[ -]\d{3})(?![a-z\d])/i;

function tidyPasscode(text: string) {
  const typed = toPlainDigits(text);
  const code = CODE_IN_SENTENCE.exec(typed)?.[0] ?? typed;
  // Mails and people group a code ("123 456"), and `maxLength` would count the blanks and cut its end off.
  const characters = code.replace(/[^a-z\d]/gi, '');
  // The new code, where one is pasted behind an old one.
  if (characters.length === 2 * PASSCODE_LENGTH) return characters.slice(PASSCODE_LENGTH);
  return characters.slice(0, PASSCODE_LENGTH);
}

/** What makes a text field a passcode field. Codes may hold letters, so the keyboard is not the number pad. */
export const PASSCODE_INPUT_PROPS = {
  label: 'Enter your one-time passcode',
  tidy: tidyPasscode,
  autoCapitalize: 'characters',
  autoComplete: 'one-time-code',
  autoFocus: true,
} satisfies TextInputProps;

export const PASSCODE_ERROR = {
  missing: 'Please provide one-time passcode',
  notSent: 'Failed to generate one-time passcode. Please try again.',
  notVerified: 'Failed to verify one-time passcode. Please try again.',
} as const;
