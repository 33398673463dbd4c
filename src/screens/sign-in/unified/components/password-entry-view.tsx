import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { EmailRow } from '@/features/account/passcode';
import type { PostAuthenticationAction } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { useSingleRun } from '@/utils/hooks';

import { PasswordInput } from '../../components/password-input';
import { useSignInWithPassword } from '../../signing-in/password-hooks';
import { TextButton } from './text-button';

export const PASSWORD_ENTRY_VIEW_COPY = {
  title: "What's your password?",
  passwordInputLabel: 'Password',
  forgotPasswordText: 'Forgot password?',
  forgotPasswordButton: 'Get back in',
  submitButton: 'Next',
  maxAttemptsExceededOtpTitle: "Looks like you're struggling, so we've sent you a code to get you back in!",
} as const;

const TEST_ID = {
  passwordInput: 'password-entry-view-password-input',
  nativePasswordInput: 'password-entry-view-native-password-input',
  showPasswordButton: 'password-entry-view-show-password-button',
  hidePasswordButton: 'password-entry-view-hide-password-button',
  errorMessage: 'password-entry-view-error-message',
  forgotPasswordButton: 'password-entry-view-forgot-password-button',
  submitButton: 'password-entry-view-submit-button',
} as const;

const COPY = PASSWORD_ENTRY_VIEW_COPY;
const FIELD_TEST_IDS = {
  field: TEST_ID.passwordInput,
  input: TEST_ID.nativePasswordInput,
  show: TEST_ID.showPasswordButton,
  hide: TEST_ID.hidePasswordButton,
};

type Props = {
  email: string;
  action?: PostAuthenticationAction;
  /** The switch to a passcode is under way. */
  isSendingCode: boolean;
  onBack: () => void;
  onForgotPassword: () => void;
  onMaxAttemptsExceeded: (email: string) => void;
};

export function PasswordEntryView({
  email,
  action,
  isSendingCode,
  onBack,
  onForgotPassword,
  onMaxAttemptsExceeded,
}: Props) {
  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: { activity: 'signin', screen: 'unifiedPasswordEntry' },
  });
  const [password, setPassword] = useState('');
  const { signInWithPassword, status, message } = useSignInWithPassword({ onMaxAttemptsExceeded });

  const isBusy = status === 'in-progress' || isSendingCode;
  const canSubmit = password.trim() !== '' && !isBusy;
  const forgetPassword = () => setPassword('');
  const submit = useSingleRun(async () => {
    if (canSubmit) await signInWithPassword({ email, password, action, forgetPassword });
  });

  return (
    <Column gap="S400">
      <View>
        <Text role="heading" fontFamily="bodySemiBold" fontGroup="mug">
          {COPY.title}
        </Text>
        <EmailRow email={email} onEdit={onBack} />
      </View>
      <View>
        <PasswordInput
          label={COPY.passwordInputLabel}
          autoFocus
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={submit}
          testIDs={FIELD_TEST_IDS}
        />
        <ErrorLine testID={TEST_ID.errorMessage} message={message} typed={password} />
      </View>
      <Row wrap gap="S200">
        <Text style={styles.faint}>{COPY.forgotPasswordText}</Text>
        <TextButton
          testID={TEST_ID.forgotPasswordButton}
          hint="Send a one-time code to your email instead"
          disabled={isSendingCode}
          onPress={onForgotPassword}
        >
          {COPY.forgotPasswordButton}
        </TextButton>
      </Row>
      <Button
        testID={TEST_ID.submitButton}
        disabled={!canSubmit}
        loading={isBusy}
        accessibilityLabel={COPY.submitButton}
        accessibilityHint="Submit your password to sign in"
        onPress={submit}
      >
        {COPY.submitButton}
      </Button>
    </Column>
  );
}

const styles = StyleSheet.create({ faint: { opacity: 0.7 } });
