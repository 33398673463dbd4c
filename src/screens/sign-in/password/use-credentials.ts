import { useState } from 'react';
import { Animated, Keyboard } from 'react-native';

import { ANIMATION_DURATION_MODIFIER, ERROR_MESSAGE, type AuthenticationType } from '@/config';
import { shake } from '@/design-system/text-input';
import type { PostAuthenticationAction } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';
import { validateEmail, validatePassword, type ValidationResult } from '@/utils/validation';

/** What the screen gives to either of its forms. */
export type CredentialsFormProps = {
  action?: PostAuthenticationAction;
  initialEmail?: string;
  /** Is told every change of the address. */
  setInitialEmail?: (email: string) => void;
  onUseOtpClick: () => void;
  testID: string;
};

/** A text that is checked when the user leaves it, and shaken when it keeps the form from being sent. */
function useField(
  initial: string,
  validate: (text: string) => ValidationResult,
  onChange?: (text: string) => void,
) {
  const [value, setValue] = useState(initial);
  const [result, setResult] = useState<ValidationResult>();
  const [offset] = useState(() => new Animated.Value(0));

  function check() {
    const next = validate(value);
    setResult(next);
    return next.isValid;
  }

  return {
    value,
    offset,
    isValid: result?.isValid === true,
    checkOrShake() {
      if (check()) return true;
      shake(offset, ANIMATION_DURATION_MODIFIER);
      return false;
    },
    inputProps: {
      value,
      error: result?.isValid === false,
      helperText: result?.error,
      onBlur: check,
      onChangeText(text: string) {
        setValue(text);
        onChange?.(text);
      },
    },
  };
}

/** Both forms ask for a missing password in the same words. */
function checkPassword(password: string, type: AuthenticationType): ValidationResult {
  return password
    ? validatePassword(password, type)
    : { isValid: false, error: ERROR_MESSAGE.PASSWORD_REQUIRED };
}

export function useCredentials(
  type: AuthenticationType,
  { initialEmail = '', setInitialEmail }: CredentialsFormProps,
  send: (credentials: { email: string; password: string }) => Promise<void>,
) {
  const email = useField(initialEmail, validateEmail, setInitialEmail);
  const password = useField('', (text) => checkPassword(text, type));

  const submit = useSingleRun(async () => {
    Keyboard.dismiss();
    const results = [email.checkOrShake(), password.checkOrShake()];
    if (results.every(Boolean)) await send({ email: email.value, password: password.value });
  });

  return { email, password, submit };
}

export type Credentials = ReturnType<typeof useCredentials>;
