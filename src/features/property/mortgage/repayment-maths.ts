import { getMonthlyMortgagePayment } from './calculator-maths';

/** A number, or the text that the user typed for one. */
export type Figure = number | string;

export const LONGEST_MORTGAGE_TERM = 40;

const DECIMAL = /^[+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?$/i;

/** The first row whose loan-to-value ratio is exceeded gives the rate; both are in percent. */
const TYPICAL_RATES = [
  { above: 95, rate: 5 },
  { above: 90, rate: 4.97 },
  { above: 85, rate: 4.59 },
  { above: 80, rate: 4.26 },
  { above: 75, rate: 4.21 },
  { above: 60, rate: 3.93 },
];
const LOWEST_TYPICAL_RATE = 3.75;

export function isValidNumber(value: unknown): value is Figure {
  if (typeof value !== 'string') return Number.isFinite(value);
  if (value === '') return false;
  const text = value.trim();
  // Blanks alone read as 0.
  if (text === '') return true;
  // `Number` alone would also take "0x1f".
  return DECIMAL.test(text) && Number.isFinite(Number(text));
}

export function calculateMonthlyPayment(
  homeValue: Figure,
  deposit: number,
  term: Figure,
  rate: Figure,
): number {
  return Number(rate) === 0
    ? Math.floor((Number(homeValue) - deposit) / (Number(term) * 12))
    : getMonthlyMortgagePayment(Number(homeValue), deposit, Number(term), Number(rate));
}

export function calculateTotalRepaid(
  mortgageAmount: Figure,
  rate: Figure,
  monthlyRepayment: number,
  term: Figure,
): number {
  const loan = Number(mortgageAmount);
  // The repayment is rounded down, which on a small loan can lose more than the interest adds.
  return Number(rate) === 0 ? loan : Math.max(monthlyRepayment * 12 * Number(term), loan);
}

/** In percent; none until both figures are known. */
export function calculateLtvRatio(homeValue?: Figure, mortgageAmount?: Figure): number | undefined {
  const ratio = (Number(mortgageAmount) / Number(homeValue)) * 100;
  return Number.isFinite(ratio) && ratio !== 0 ? ratio : undefined;
}

export function calculateInterestRateForLtv(homeValue?: Figure, mortgageAmount?: Figure): number {
  const ratio = calculateLtvRatio(homeValue, mortgageAmount) ?? 0;
  return TYPICAL_RATES.find(({ above }) => ratio > above)?.rate ?? LOWEST_TYPICAL_RATE;
}

export const formatYears = (years: number) => (years === 1 ? '1 year' : `${years} years`);

export function getMortgageTermOptions() {
  return Array.from({ length: LONGEST_MORTGAGE_TERM }, (_, index) => {
    const years = index + 1;
    return { key: `mortgage-year-${years}`, label: formatYears(years), value: String(years) };
  });
}
