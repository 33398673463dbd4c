import type { RepaymentFigures } from '@/features/property/mortgage';
import type { RouteParams, SCREEN } from '@/navigation';
import { readAmount } from '@/utils/format';

const DEFAULT_INTEREST_RATE = 4.05;
const DEFAULT_LOAN_TERM = 25;

/** The three typed fields start as numbers, and hold text once they have been changed. */
export type FormValues = RepaymentFigures & { loanTerm: number };

const readWholeNumber = (text: string) => Number.parseInt(text, 10) || 0;
const positiveOr = (value: number, fallback: number) => (value > 0 ? value : fallback);

export function getSeedValues(params: RouteParams[typeof SCREEN.REPAYMENT_CALCULATOR]): FormValues {
  return {
    homeValue: readWholeNumber(params.existingHomeValue),
    mortgageAmount: readWholeNumber(params.existingMortgageAmount),
    interestRate: positiveOr(Number.parseFloat(params.existingInterestRate), DEFAULT_INTEREST_RATE),
    loanTerm: positiveOr(readWholeNumber(params.existingLoanTerm), DEFAULT_LOAN_TERM),
  };
}

/** A typed amount without its "£" and commas, or no number at all. */
function toFigure(typed: number | string): number | string {
  const amount = readAmount(String(typed));
  if (typeof amount !== 'number') return Number.NaN;
  return typeof typed === 'string' ? String(amount) : typed;
}

/** What the form works with. Its fields keep what was typed. */
export const toFigures = ({ homeValue, mortgageAmount, ...rest }: FormValues): FormValues => ({
  ...rest,
  homeValue: toFigure(homeValue),
  mortgageAmount: toFigure(mortgageAmount),
});
