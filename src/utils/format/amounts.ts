import { formatNumberWithComma } from './numbers';

/** Where the API's whole numbers end. */
const LARGEST_AMOUNT = 2 ** 31 - 1;

export const INVALID_AMOUNT = 'Please enter a valid amount';

/** Whole pounds, or undefined as long as nothing is typed. The type keeps 'invalid' from being sent or stored. */
export type Amount = number | 'invalid' | undefined;

/** Most of Europe writes a comma there: "450000,00". */
export const pointBeforePence = (text: string) => text.replace(/,(?=\d{0,2}\D*$)/, '.');

/** Pence, or what is left of "300,000" and "1,250,000" without a nought. */
const AMBIGUOUS = /^\d{1,3}(,\d{3})*,\d{1,2}$/;

/** Reads a typed amount of money, such as "£250,000.50", without its pence. Nothing is guessed at: not "250k" or "-5". */
export function readAmount(text: string): Amount {
  const typed = text.replace(/[£\s]/g, '');
  if (AMBIGUOUS.test(typed)) return 'invalid';
  const pounds = pointBeforePence(typed)
    .replaceAll(',', '')
    .replace(/(\d)\.\d{1,2}$|\.$/, '$1');
  if (pounds === '') return undefined;
  // "250.000" can only be thousands, and "2500.000" is ambiguous.
  const isAmount = /^(\d+|\d{1,3}(\.\d{3})+)$/.test(pounds);
  const amount = Number(pounds.replaceAll('.', ''));
  return isAmount && amount <= LARGEST_AMOUNT ? amount : 'invalid';
}

/** "250,000" for "250000". What is no amount stays as it is. */
export function groupDigits(text: string): string {
  const amount = readAmount(text);
  return typeof amount === 'number' ? formatNumberWithComma(amount) : text;
}
