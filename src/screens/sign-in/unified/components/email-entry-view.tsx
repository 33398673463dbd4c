import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { showFirstError } from '@/design-system/shown-errors';
import { Text } from '@/design-system/text';
import { TextInput } from '@/design-system/text-input';
import { SignInTermsAndPolicy } from '@/features/account/consents';
import type { AuthenticationRouteParams } from '@/navigation';
import { useAnalytics } from '@/services/analytics';

import { OrSeparator } from '../../components/or-separator';
import { SocialAuthentication } from '../../components/social-authentication';
import { validateEmail } from '../../validators';

const EMAIL_ENTRY_VIEW_DEFAULT_TITLE = 'Sign in or register with Quarvo';

const TEST_ID = {
  title: 'email-entry-view-title',
  subtitle: 'email-entry-view-subtitle',
  emailInput: 'email-entry-view-email-input',
  nativeEmailInput: 'email-entry-view-native-email-input',
  nextButton: 'email-entry-view-next-button',
  socialAuthentication: 'email-entry-view-social-authentication',
  signInTermsAndPolicyInfo: 'authentication-screen-sign-in-form-terms-and-policy-info',
} as const;

type Props = Pick<
  AuthenticationRouteParams,
  'showTitle' | 'title' | 'subtitle' | 'initialEmail' | 'action'
> & {
  loading: boolean;
  /** Is given a trimmed and valid address. */
  onNext: (email: string) => void;
};

export function EmailEntryView({
  showTitle = true,
  title = EMAIL_ENTRY_VIEW_DEFAULT_TITLE,
  subtitle,
  initialEmail = '',
  action,
  loading,
  onNext,
}: Props) {
  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: { activity: 'authentication', screen: 'unifiedEmailEntry' },
  });
  const [email, setEmail] = useState(initialEmail.trim());
  const [error, setError] = useState('');

  function change(text: string) {
    setEmail(text);
    setError('');
  }

  function submit() {
    const { isValid, message } = validateEmail(email);
    if (isValid) return onNext(email);
    // The field shows its error only once it has lost the focus.
    Keyboard.dismiss();
    setError(message);
    showFirstError();
  }

  return (
    <View>
      <Column gap="S400">
        {showTitle && (
          <Text testID={TEST_ID.title} role="heading" fontFamily="bodySemiBold" fontGroup="kettle">
            {title}
          </Text>
        )}
        {subtitle ? (
          <Text testID={TEST_ID.subtitle} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
        <ReplayMask>
          <TextInput
            isEmail
            label="Email address"
            value={email}
            error={error !== ''}
            helperText={error}
            textContentType="username"
            returnKeyType="next"
            onChangeText={change}
            onSubmitEditing={submit}
            testID={TEST_ID.emailInput}
            inputProps={{ testID: TEST_ID.nativeEmailInput }}
          />
        </ReplayMask>
        <Button
          testID={TEST_ID.nextButton}
          disabled={loading || !email}
          loading={loading}
          accessibilityLabel="Next"
          accessibilityHint="Continue with email address"
          onPress={submit}
        >
          Next
        </Button>
      </Column>
      <OrSeparator>or continue with</OrSeparator>
      <Column gap="S400">
        <SocialAuthentication horizontal testID={TEST_ID.socialAuthentication} action={action} />
        <SignInTermsAndPolicy testID={TEST_ID.signInTermsAndPolicyInfo} />
      </Column>
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({ subtitle: { color: colors.inputTextPlaceholder } }));
