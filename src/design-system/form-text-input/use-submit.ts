import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { showFirstError } from '@/design-system/shown-errors';
import { useSingleRun } from '@/utils/hooks';

/**
 * Checks the form and sends it, once at a time. The keyboard goes first, because a field shows its error
 * only while it is not in use; for the same reason forms are made with `shouldFocusError: false`.
 */
export function useSubmit<Values extends FieldValues>(
  form: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  send: (values: Values) => unknown,
) {
  return useSingleRun(() => {
    Keyboard.dismiss();
    return form.handleSubmit((values) => send(values), showFirstError)();
  });
}
