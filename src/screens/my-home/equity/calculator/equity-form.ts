import { useState } from 'react';

import type { EquityRecord } from '@/features/property/vocabulary';
import { readAmount, type Amount } from '@/utils/format';

import type { EquityChanges } from './save-equity';

export type FieldKey = 'estimatedPrice' | 'outstandingMortgage' | 'securedLoan';

/** A mortgage may be paid off, but a home is worth something. */
const IS_MISSING: Record<FieldKey, (amount: Amount) => boolean> = {
  estimatedPrice: (amount) => !amount,
  outstandingMortgage: (amount) => amount === undefined,
  securedLoan: () => false,
};

/** Shows the stored figures, and what was typed over them. Both stay when the session ends. */
export function useEquityForm(record: EquityRecord | null | undefined) {
  const [stored, setStored] = useState(record);
  if (record && record !== stored) setStored(record);
  const [typed, setTyped] = useState<Partial<Record<FieldKey, string>>>({});
  const [isChecked, setIsChecked] = useState(false);
  const [hasLoans, setHasLoans] = useState<boolean>();

  // A record may hold no more than the end of a mortgage deal.
  const start: Record<FieldKey, string> = {
    estimatedPrice: String(stored?.estimatedPrice ?? 0),
    outstandingMortgage: String(stored?.outstandingMortgage ?? ''),
    securedLoan: String(stored?.securedLoan ?? ''),
  };
  const getText = (key: FieldKey) => typed[key] ?? start[key];
  const isMissing = (key: FieldKey) => IS_MISSING[key](readAmount(getText(key)));

  const change = (key: FieldKey, text: string) => setTyped((current) => ({ ...current, [key]: text }));

  /** The figures that were typed, as amounts; "invalid" when one of them is none. */
  function readChanges(): EquityChanges | 'invalid' {
    const changes: EquityChanges = {};
    for (const key of Object.keys(typed) as FieldKey[]) {
      const amount = readAmount(getText(key));
      if (amount === 'invalid') return amount;
      // An emptied field means none, not "as before".
      changes[key] = amount ?? 0;
    }
    return changes;
  }

  return {
    getText,
    change,
    isMissing,
    /** Says that a figure is missing, once it was typed or asked for. */
    showsMissing: (key: FieldKey) => (isChecked || key in typed) && isMissing(key),
    check: () => setIsChecked(true),
    hasLoans: hasLoans ?? Boolean(stored?.securedLoan),
    toggleSwitch(isOn: boolean) {
      setHasLoans(isOn);
      change('securedLoan', isOn ? '' : '0');
    },
    readChanges,
  };
}
