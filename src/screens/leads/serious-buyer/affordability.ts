import type { NuskSBFormState } from '@/state/serious-buyer';

const PERSONAL_ALLOWANCE = 12_570;
const HIGHER_BAND_FROM = 50_270;

/** `fullBasicBand` is what the whole basic band costs. */
const INCOME_TAX = { basicRate: 0.2, fullBasicBand: 7540, higherRate: 0.4 };
const NATIONAL_INSURANCE = { basicRate: 0.08, fullBasicBand: 3016, higherRate: 0.02 };

/** Pounds a month, by applicants and dependants. The form doesn't ask about dependants. */
const ONS_EXPENDITURE_FIGURES = { '1-0': 900, '2-0': 1200 };

const MONTHLY_RATE = 0.1 / 12;
const MONTHLY_PAYMENTS = 325;

function deduction(income: number, { basicRate, fullBasicBand, higherRate }: typeof INCOME_TAX): number {
  if (income > HIGHER_BAND_FROM) return fullBasicBand + (income - HIGHER_BAND_FROM) * higherRate;
  return Math.max(income - PERSONAL_ALLOWANCE, 0) * basicRate;
}

const netIncome = (income: number) =>
  income - deduction(income, INCOME_TAX) - deduction(income, NATIONAL_INSURANCE);

/** Two figures in pounds: a multiple of the income, and what the monthly budget can service. */
export function calculateAffordability(answers: NuskSBFormState) {
  // Of more than two applicants only the two highest earners count.
  const isJoint = (answers.numberOfApplicants ?? 1) > 1;
  const deposit = answers.depositAmount ?? 0;
  const first = answers.annualIncome ?? 0;
  const second = isJoint ? (answers.annualIncomeTwo ?? 0) : 0;
  const gross = first + second;

  const expenditure = ONS_EXPENDITURE_FIGURES[isJoint ? '2-0' : '1-0'];
  const disposable = Math.max((netIncome(first) + netIncome(second)) / 12 - expenditure, 0);
  const serviceable = (disposable * (1 - (1 + MONTHLY_RATE) ** -MONTHLY_PAYMENTS)) / MONTHLY_RATE;

  // A deposit of 5 % buys a home of 20 times its size, with a loan of 19 times.
  const depositLimit = deposit * 19;
  return {
    totalBorrowingValue: gross * 5 > deposit * 20 ? depositLimit : gross * 5,
    mortgageAmountValue: Math.min(Math.round(Math.min(gross * 5.5, serviceable)), depositLimit),
  };
}
