import { useMemo, useState } from 'react';

import { useFetchUser } from '@/services/current-user';
import { DynamicStorageKeys } from '@/storage';
import { useLastKnown } from '@/utils/hooks';
import { compact } from '@/utils/list';

import {
  completeValues,
  readRememberedValues,
  validateField,
  type CheckedField,
  type LeadFormValues,
} from './form-values';

/**
 * The values are three layers: what the user changed, over what an earlier lead left, over the account's name and
 * address. So a user record that loads late fills in the gaps and overwrites nothing. When the session ends, the form
 * keeps that user's details: under the same text, those of a guest would go out unnoticed.
 */
export function useContactForm() {
  const current = useFetchUser().userResponse?.user;
  const user = useLastKnown(current?.loggedIn ? current : undefined) ?? current;
  // No key until the user is known: what is stored under the guests' key is shown to the next guest.
  const storageKey = user && DynamicStorageKeys.leadFormValues(user.loggedIn, user.userId);
  const remembered = useMemo(() => readRememberedValues(storageKey), [storageKey]);
  const [changes, setChanges] = useState<Partial<LeadFormValues>>({});
  const [checked, setChecked] = useState<readonly CheckedField[]>([]);

  const userId = user?.loggedIn ? user.userId : undefined;
  const [writerId, setWriterId] = useState(userId);
  if (userId !== writerId) {
    setWriterId(userId);
    // A guest who signs in goes on writing. After an ended session it can be somebody else.
    if (writerId !== undefined) {
      setChanges({});
      setChecked([]);
    }
  }

  const account = user?.loggedIn
    ? { name: user.name ?? '', email: user.email ?? '' }
    : { name: '', email: '' };
  const completed = completeValues({ ...remembered, ...changes }, account);
  const getError = (field: CheckedField) => validateField(field, completed).error;
  const errors = Object.fromEntries(checked.map((field) => [field, getError(field)]));
  // A field shows exactly what is typed, even if it is emptied. Once it has been left, it shows what will be sent.
  const checkedValues = Object.fromEntries(checked.map((field) => [field, completed[field]]));
  const values = { ...completed, ...changes, ...checkedValues };

  function change<Field extends keyof LeadFormValues>(field: Field, value: LeadFormValues[Field]) {
    setChanges((earlier) => ({ ...earlier, [field]: value }));
    setChecked((earlier) => earlier.filter((name) => name !== field));
  }

  /** Shows the errors of these fields from now on, and gives their texts. */
  function check(fields: readonly CheckedField[]): string[] {
    setChecked((earlier) => [...earlier, ...fields]);
    return compact(fields.map(getError));
  }

  return { account, storageKey, values, completed, errors, change, check };
}

export type ContactForm = ReturnType<typeof useContactForm>;
