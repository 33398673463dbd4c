import type { SCREEN } from '../screen';

export type MortgageParams = {
  [SCREEN.MORTGAGE_CALCULATOR]: { price?: number } | undefined;
  [SCREEN.REPAYMENT_CALCULATOR]: {
    uprn: string;
    existingHomeValue: string;
    existingMortgageAmount: string;
    existingLoanTerm: string;
    existingInterestRate: string;
    existingMonthlyRepayment: string;
    onRepaymentCalculatorClose: () => void;
  };
  [SCREEN.REMORTGAGE_DATA_CAPTURE]: { uprn: string; isDeepLink?: boolean };
  [SCREEN.MORTGAGE_SITUATION]: { uprn: string };
  [SCREEN.MORTGAGE_REMINDERS]: { uprn: string; successCopy?: string; title?: string; subtitle?: string };
  [SCREEN.DEAL_END_DATE]: { uprn: string; successCopy?: string };
  [SCREEN.NUSK_HANDOVER_SCREEN]: { uprn: string };
};
