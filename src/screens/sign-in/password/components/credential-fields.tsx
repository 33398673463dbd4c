import { useRef, type ReactNode } from 'react';
import { Animated, type KeyboardTypeOptions } from 'react-native';

import { ErrorLine } from '@/design-system/error-line';
import { ReplayMask } from '@/design-system/replay-mask';
import { TextInput, type TextInputRef } from '@/design-system/text-input';

import { PasswordInput } from '../../components/password-input';
import type { Credentials } from '../use-credentials';

type Props = {
  credentials: Credentials;
  /** Why the server refused them. */
  errorMessage?: string;
  emailKeyboard?: KeyboardTypeOptions;
  /** Lets a password manager suggest one. */
  isNewPassword?: boolean;
  /** The form's. The test ids of its parts begin with it. */
  testID: string;
};

export function CredentialFields({ credentials, errorMessage, emailKeyboard, isNewPassword, testID }: Props) {
  const { email, password, submit } = credentials;
  const passwordInput = useRef<TextInputRef>(null);

  return (
    <>
      <ErrorLine
        testID={`${testID}-error-message`}
        message={errorMessage}
        typed={[email.inputProps.value, password.inputProps.value]}
      />
      <Shaken offset={email.offset}>
        <ReplayMask>
          <TextInput
            {...email.inputProps}
            isEmail
            label="Email address"
            autoComplete="username"
            keyboardType={emailKeyboard}
            next={passwordInput}
            testID={`${testID}-email-input`}
            inputProps={{ testID: `${testID}-native-email-input` }}
          />
        </ReplayMask>
      </Shaken>
      <Shaken offset={password.offset}>
        <PasswordInput
          {...password.inputProps}
          ref={passwordInput}
          autoComplete={isNewPassword ? 'new-password' : 'current-password'}
          onSubmitEditing={submit}
          testIDs={{
            field: `${testID}-password-input`,
            input: `${testID}-native-password-input`,
            show: `${testID}-show-password-icon-button`,
            hide: `${testID}-hide-password-icon-button`,
          }}
        />
      </Shaken>
    </>
  );
}

function Shaken({ offset, children }: { offset: Animated.Value; children: ReactNode }) {
  return <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>;
}
