import { useEffect, useRef, useState } from 'react';
import { useForm, type DefaultValues, type FieldValues } from 'react-hook-form';

import { DynamicStorageKeys, getItem, removeItem, setItem } from '@/storage';
import { isRecord } from '@/utils/json';

export type StoredFormOptions<Values extends FieldValues> = {
  flowId: string;
  /** Stored answers replace these whole, so every field must be able to do without a value. */
  defaultValues: DefaultValues<Values>;
  /** Keep the list's identity between renders. */
  excludeFromPersistence: readonly (keyof Values)[];
};

export function useStoredForm<Values extends FieldValues>({
  flowId,
  defaultValues,
  excludeFromPersistence,
}: StoredFormOptions<Values>) {
  const key = DynamicStorageKeys.questionSetForm(flowId);
  const [firstValues] = useState(() => {
    const stored = getItem(key);
    return isRecord(stored) ? (stored as DefaultValues<Values>) : defaultValues;
  });
  const form = useForm<Values>({ defaultValues: firstValues });
  const isCleared = useRef(false);

  useEffect(
    () =>
      form.subscribe({
        formState: { values: true },
        callback: ({ values }) => {
          if (isCleared.current) return;
          const kept = Object.entries(values).filter(([name]) => !excludeFromPersistence.includes(name));
          setItem(key, Object.fromEntries(kept));
        },
      }),
    [form, key, excludeFromPersistence],
  );

  function clearPersistedForm() {
    isCleared.current = true;
    removeItem(key);
  }

  return { form, clearPersistedForm };
}
