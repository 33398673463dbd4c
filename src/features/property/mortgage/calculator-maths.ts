// Amounts are in pounds, terms in years and rates in percent a year.

import { formatNumberWithComma } from '@/utils/format';

import type { CalculatorType } from './calculator-config';

function compound(years: number, ratePercent: number) {
  const monthlyRate = ratePercent / 100 / 12;
  return { monthlyRate, growth: (1 + monthlyRate) ** (years * 12) };
}

/** The formulas divide 0 by 0 at a rate of 0, and overflow at an absurd one. */
const positiveOrZero = (value: number) => (Number.isFinite(value) && value > 0 ? value : 0);

function getMonthlyRemortgagePayment(loan: number, years: number, ratePercent: number): number {
  const { monthlyRate, growth } = compound(years, ratePercent);
  return Math.floor(positiveOrZero((loan * monthlyRate * growth) / (growth - 1)));
}

export function getMonthlyMortgagePayment(
  price: number,
  deposit: number,
  years: number,
  ratePercent: number,
): number {
  return getMonthlyRemortgagePayment(price - deposit, years, ratePercent);
}

/** The loan that a monthly payment would repay, plus the deposit. */
function getCouldBorrowFigure(
  monthlyPayment: number,
  deposit: number,
  years: number,
  ratePercent: number,
): number {
  const { monthlyRate, growth } = compound(years, ratePercent);
  return Math.round(positiveOrZero((monthlyPayment * (growth - 1)) / growth / monthlyRate + deposit));
}

/** For a renter, `price` is the monthly payment. */
export function getUpdatedFinanceFigure(
  type: CalculatorType,
  { price, loan, years, deposit, rate }: Record<'price' | 'loan' | 'years' | 'deposit' | 'rate', number>,
): number {
  switch (type) {
    case 'rent':
      return getCouldBorrowFigure(price, deposit, years, rate);
    case 'mortgage':
      return getMonthlyMortgagePayment(price, deposit, years, rate);
    case 'remortgage':
      return getMonthlyRemortgagePayment(loan, years, rate);
  }
}

/** Keeps the digits, points and commas of a typed rate. The answer is still text. */
export const getNumberValueFromInterestRate = (text: string) => text.replace(/[^\d.,]/g, '');

/** Keeps a fraction of a pound. */
export const formatExactPrice = (amount: number) => `£${formatNumberWithComma(amount)}`;
