import { DynamicStorageKeys, removeItem, setItem, storage } from '@/storage';
import { logger } from '@/utils/logger';

import { calculateMonthlyPayment, isValidNumber, type Figure } from './repayment-maths';

export type RepaymentFigures = {
  homeValue: Figure;
  mortgageAmount: Figure;
  interestRate: Figure;
  loanTerm: Figure;
};

/** The last repayment that was worked out for a home. What the user typed is kept as typed. */
type RepaymentData = RepaymentFigures & { deposit: number; calculatedMonthlyRepayment: number };

function isRepaymentData(value: unknown): value is RepaymentData {
  const record: Partial<RepaymentData> = value ?? {};
  return (
    [record.homeValue, record.mortgageAmount, record.interestRate, record.loanTerm].every(isValidNumber) &&
    Number.isFinite(record.calculatedMonthlyRepayment)
  );
}

export function toRepaymentData({
  homeValue,
  mortgageAmount,
  interestRate,
  loanTerm,
}: RepaymentFigures): RepaymentData {
  const deposit = Number(homeValue) - Number(mortgageAmount);
  const calculatedMonthlyRepayment = calculateMonthlyPayment(homeValue, deposit, loanTerm, interestRate);
  return { homeValue, mortgageAmount, interestRate, loanTerm, deposit, calculatedMonthlyRepayment };
}

/** While it isn't known who is signed in, the record is kept for this session alone. */
export function writeRepaymentData(uprn: string, figures: RepaymentFigures, userId?: number): void {
  try {
    setItem(DynamicStorageKeys.repaymentData(uprn, userId), toRepaymentData(figures));
    if (userId) removeItem(DynamicStorageKeys.repaymentData(uprn));
  } catch (error) {
    logger.error('Setting the repayment data in the key-value store failed', { error });
  }
}

/** A damaged record reads as none. */
export function readRepaymentData(uprn: string, userId?: number): RepaymentData | undefined {
  try {
    const text =
      storage.getString(DynamicStorageKeys.repaymentData(uprn)) ??
      storage.getString(DynamicStorageKeys.repaymentData(uprn, userId));
    if (!text) return undefined;

    const record: unknown = JSON.parse(text);
    if (!isRepaymentData(record)) throw new Error('A figure is missing or is no number');
    return record;
  } catch (error) {
    logger.error('Getting the repayment data from the key-value store failed', { error });
    return undefined;
  }
}
