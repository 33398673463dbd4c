import { formatNumberWithComma } from './numbers';

export type PriceChange = { numericChange: number; percentageChange: number };

const COMPACT_SUFFIXES = ['', 'K', 'M', 'B', 'T'];
const SHORT_SUFFIXES = ['', 'k', 'm', 'g', 't', 'p', 'e', 'z', 'y'];

/** Scales before dividing, so that a tie such as 1,005,000 in millions is exact and rounds up. */
const toTwoDecimals = (amount: number, unit: number) => Math.round((amount * 100) / unit) / 100;

function countThousandsSteps(amount: number, suffixes: string[]): number {
  let steps = 0;
  while (steps < suffixes.length - 1 && amount >= 1000 ** (steps + 1)) steps += 1;
  return steps;
}

/** Written by hand because engines disagree on this form ("£250K", "£250k", "£250.00k"). */
function formatCompact(amount: number): string {
  const unit = 1000 ** countThousandsSteps(amount, COMPACT_SUFFIXES);
  // Rounding may reach the next step: 999,999 is £1M.
  const rounded = toTwoDecimals(amount, unit) * unit;
  const steps = countThousandsSteps(rounded, COMPACT_SUFFIXES);
  return `${toTwoDecimals(rounded, 1000 ** steps)}${COMPACT_SUFFIXES[steps]}`;
}

/** "£250,000", or compact "£250K". */
export function formatPrice(amount: number, compact = false): string {
  const size = Math.abs(amount);
  const figure = compact ? formatCompact(size) : formatNumberWithComma(Math.round(size));
  return `${amount < 0 && figure !== '0' ? '-' : ''}£${figure}`;
}

/** For map pins and other tight places: "£250k", "£1.25m". */
export function shortenPrice(amount: number): string {
  const steps = countThousandsSteps(amount, SHORT_SUFFIXES);
  const unit = 1000 ** steps;
  const figure = steps >= 2 ? toTwoDecimals(amount, unit) : Math.round(amount / unit);
  return `£${figure}${SHORT_SUFFIXES[steps]}`;
}

/** Reads all the digits of a text as one whole number; 0 when it has none ("POA"). */
export function getNumberValueFromCurrencyString(text: string): number {
  return Number(text.replace(/\D/g, ''));
}

/** "+£12,000 (5%)", or short "+£12k (5%)". The sign follows the percentage. */
export function getPriceChange(change: PriceChange | null | undefined, short = false): string {
  if (!change) return '';
  const { numericChange, percentageChange } = change;
  const sign = percentageChange === 0 ? '' : percentageChange > 0 ? '+' : '-';
  const size = Math.abs(numericChange);
  const amount = short ? shortenPrice(size) : `£${formatNumberWithComma(size)}`;
  return `${sign}${amount} (${formatNumberWithComma(Math.round(Math.abs(percentageChange)))}%)`;
}
