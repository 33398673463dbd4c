import { useState } from 'react';
import { Animated, Keyboard } from 'react-native';

import type { AuthenticationType } from '@/config';
import { showFirstError } from '@/design-system/shown-errors';
import { shake } from '@/design-system/text-input';
import type { PostAuthenticationAction } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import { validateEmail, validatePassword, type Validation } from '../validators';

/** What the screen gives to either of its forms. */
export type CredentialsFormProps = {
  action?: PostAuthenticationAction;
  initialEmail?: string;
  /** Is told every change of the address. */
  setInitialEmail?: (email: string) => void;
  onUseOtpClick: () => void;
  testID: string;
};

/** A text that is judged once the user has left it, and shaken when it keeps the form from being sent. */
function useField(
  initial: string,
  validate: (text: string) => Validation,
  onChange?: (text: string) => void,
) {
  const [value, setValue] = useState(initial);
  const [isJudged, setIsJudged] = useState(false);
  const [offset] = useState(() => new Animated.Value(0));
  // Not stored: a password manager changes the text without entering or leaving the field.
  const { isValid, message } = validate(value);

  return {
    value,
    offset,
    clear() {
      setValue('');
      setIsJudged(false);
    },
    checkOrShake() {
      setIsJudged(true);
      if (!isValid) shake(offset);
      return isValid;
    },
    inputProps: {
      value,
      error: isJudged && !isValid,
      helperText: message,
      onBlur: () => setIsJudged(true),
      onChangeText(text: string) {
        setValue(text);
        onChange?.(text);
      },
    },
  };
}

export function useCredentials(
  type: AuthenticationType,
  { initialEmail = '', setInitialEmail }: CredentialsFormProps,
  send: (typed: { email: string; password: string; forgetPassword: () => void }) => Promise<unknown>,
) {
  const email = useField(initialEmail, validateEmail, setInitialEmail);
  const password = useField('', (text) => validatePassword(text, type));

  const submit = useSingleRun(async () => {
    Keyboard.dismiss();
    const results = [email.checkOrShake(), password.checkOrShake()];
    if (!results.every(Boolean)) return showFirstError();
    await send({ email: email.value, password: password.value, forgetPassword: password.clear });
  });

  return { email, password, submit };
}

export type Credentials = ReturnType<typeof useCredentials>;
