import type { RouteParams, SCREEN } from '@/navigation';
import { formatNumberWithComma, groupDigits, readAmount, type Amount } from '@/utils/format';

export type FieldKey = 'estimatedPrice' | 'outstandingMortgage' | 'outstandingLoans';
type Field = { text: string; isMissing: boolean };
type Fields = Record<FieldKey, Field>;

/** A mortgage may be paid off, but a home is worth something. */
const IS_MISSING: Record<FieldKey, (amount: Amount) => boolean> = {
  estimatedPrice: (amount) => !amount,
  outstandingMortgage: (amount) => amount === undefined,
  outstandingLoans: () => false,
};

export const toCheckedField = (key: FieldKey, text: string): Field => ({
  text: groupDigits(text),
  isMissing: IS_MISSING[key](readAmount(text)),
});

export function getStartingFields(params: RouteParams[typeof SCREEN.EQUITY_CALCULATOR]): Fields {
  const start = (pounds: number | undefined) => ({ text: formatNumberWithComma(pounds), isMissing: false });
  return {
    estimatedPrice: start(params.estimatedPrice ?? 0),
    outstandingMortgage: start(params.mortgageBalance),
    outstandingLoans: start(params.outstandingLoans),
  };
}
