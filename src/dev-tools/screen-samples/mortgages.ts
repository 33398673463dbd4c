import { readRepaymentData } from '@/features/property/mortgage';
import { navigate, SCREEN } from '@/navigation';
import { getSignedInUserId } from '@/services/current-user';

import type { Samples } from './types';

const UPRN = '105';
const FIRST_FIGURES = {
  homeValue: 300_000,
  mortgageAmount: 250_000,
  interestRate: 0,
  loanTerm: 0,
  calculatedMonthlyRepayment: 0,
};

export const mortgagesSamples: Samples = {
  'repayment-calculator': () => {
    const figures = readRepaymentData(UPRN, getSignedInUserId()) ?? FIRST_FIGURES;
    navigate(SCREEN.REPAYMENT_CALCULATOR, {
      uprn: UPRN,
      existingHomeValue: String(figures.homeValue),
      existingMortgageAmount: String(figures.mortgageAmount),
      existingLoanTerm: String(figures.loanTerm),
      existingInterestRate: String(figures.interestRate),
      existingMonthlyRepayment: String(figures.calculatedMonthlyRepayment),
      onRepaymentCalculatorClose: () => {},
    });
  },
};
