import type { RouteParams, SCREEN } from '@/navigation';

/** A number holds no more digits than these exactly. */
const MAX_DIGITS = 15;

export type FieldKey = 'estimatedPrice' | 'outstandingMortgage' | 'outstandingLoans';
export type Field = { value: number | undefined; error: boolean };
export type Fields = Record<FieldKey, Field>;

/** A mortgage may be paid off, but a home is worth something. */
const IS_MISSING: Record<FieldKey, (value: Field['value']) => boolean> = {
  estimatedPrice: (value) => !value,
  outstandingMortgage: (value) => value === undefined,
  outstandingLoans: () => false,
};

export const toCheckedField = (key: FieldKey, value: Field['value']): Field => ({
  value,
  error: IS_MISSING[key](value),
});

export function getStartingFields(params: RouteParams[typeof SCREEN.EQUITY_CALCULATOR]): Fields {
  return {
    estimatedPrice: { value: params.estimatedPrice ?? 0, error: false },
    outstandingMortgage: { value: params.mortgageBalance, error: false },
    outstandingLoans: { value: params.outstandingLoans, error: false },
  };
}

/** Reads the leading digits. A text with too many of them changes nothing. */
export function withTypedText(fields: Fields, key: FieldKey, text: string): Fields {
  const digits = /^\d+/.exec(text.replaceAll(',', '').trim())?.[0];
  if (digits && digits.length > MAX_DIGITS) return fields;
  return { ...fields, [key]: toCheckedField(key, digits ? Number(digits) : undefined) };
}
