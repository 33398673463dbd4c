import { useMemo, useState } from 'react';

import { useFetchUser } from '@/services/current-user';
import { DynamicStorageKeys } from '@/storage';

import {
  completeValues,
  readRememberedValues,
  validateField,
  type CheckedField,
  type LeadFormValues,
} from './form-values';

/**
 * The values are three layers: what the user changed, over what an earlier lead left, over the account's name and
 * address. So a user record that loads late fills in the gaps and overwrites nothing.
 */
export function useContactForm() {
  const user = useFetchUser().userResponse?.user;
  // No key until the user is known: what is stored under the guests' key is shown to the next guest.
  const storageKey = user && DynamicStorageKeys.leadFormValues(user.loggedIn, user.userId);
  const remembered = useMemo(() => readRememberedValues(storageKey), [storageKey]);
  const [changes, setChanges] = useState<Partial<LeadFormValues>>({});
  const [errors, setErrors] = useState<Partial<Record<keyof LeadFormValues, string>>>({});

  const account = user?.loggedIn
    ? { name: user.name ?? '', email: user.email ?? '' }
    : { name: '', email: '' };
  const values = {
    ...remembered,
    name: remembered.name || account.name,
    email: remembered.email || account.email,
    ...changes,
  };
  const completed = completeValues(values, account);

  function change<Field extends keyof LeadFormValues>(field: Field, value: LeadFormValues[Field]) {
    setChanges((earlier) => ({ ...earlier, [field]: value }));
    setErrors((earlier) => ({ ...earlier, [field]: undefined }));
  }

  /** Shows or clears the errors of these fields, and gives their texts. */
  function check(fields: readonly CheckedField[]): string[] {
    const results = fields.map((field) => [field, validateField(field, completed).error] as const);
    setErrors((earlier) => ({ ...earlier, ...Object.fromEntries(results) }));
    return results.flatMap(([, error]) => error ?? []);
  }

  return { account, storageKey, values, completed, errors, change, check };
}

export type ContactForm = ReturnType<typeof useContactForm>;
