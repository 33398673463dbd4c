import { AuthenticationType, ERROR_MESSAGE } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { SignInTermsAndPolicy } from '@/features/account/consents';
import { SCREEN, useAppNavigation } from '@/navigation';
import { ANALYTICS_EVENT, useAnalytics } from '@/services/analytics';

import { useKvrSignIn } from '../../session/password-hooks';
import { useCredentials, type CredentialsFormProps } from '../use-credentials';
import { CredentialFields } from './credential-fields';
import { PasscodeInsteadButton } from './passcode-instead-button';

const PREFIX = 'authentication-screen-sign-in-form';

const SIGN_IN_FORM_TEST_ID = {
  signInFormEmailInput: `${PREFIX}-email-input`,
  signInFormNativeEmailInput: `${PREFIX}-native-email-input`,
  signInFormPasswordInput: `${PREFIX}-password-input`,
  signInFormNativePasswordInput: `${PREFIX}-native-password-input`,
  signInFormPasswordVisibleIcon: `${PREFIX}-show-password-icon-button`,
  signInFormPasswordHiddenIcon: `${PREFIX}-hide-password-icon-button`,
  forgotPasswordButton: `${PREFIX}-forgot-password-button`,
  signInFormAuthenticationButton: `${PREFIX}-authentication-button`,
  signInFormErrorMessage: `${PREFIX}-error-message`,
  signInTermsAndPolicyInfo: `${PREFIX}-terms-and-policy-info`,
  signInFormUseOtpButton: `${PREFIX}-use-otp-button`,
} as const;

const TEST_ID = SIGN_IN_FORM_TEST_ID;

const FIELD_TEST_IDS = {
  error: TEST_ID.signInFormErrorMessage,
  emailField: TEST_ID.signInFormEmailInput,
  emailInput: TEST_ID.signInFormNativeEmailInput,
  password: {
    field: TEST_ID.signInFormPasswordInput,
    input: TEST_ID.signInFormNativePasswordInput,
    show: TEST_ID.signInFormPasswordVisibleIcon,
    hide: TEST_ID.signInFormPasswordHiddenIcon,
  },
};

export function SignInForm(props: CredentialsFormProps) {
  const navigation = useAppNavigation();
  useAnalytics({
    eventName: ANALYTICS_EVENT.viewedPageCaps,
    taxonomy: { activity: 'signin', screen: 'loginSignInForm' },
  });

  const { signInViaKVR, status, message } = useKvrSignIn();
  const credentials = useCredentials(AuthenticationType.SIGN_IN, props, (typed) =>
    signInViaKVR({ ...typed, action: props.action }),
  );
  const isLoading = status === 'in-progress';
  // A weak password has opened the screen that changes it.
  const errorMessage = message === ERROR_MESSAGE.PASSWORD_WEAK ? undefined : message;
  const forgotLabel =
    message === ERROR_MESSAGE.PASSWORD_AUTHENTICATION ? 'Reset password' : 'Forgot password?';

  return (
    <Column testID={props.testID} gap="S400">
      <CredentialFields
        credentials={credentials}
        errorMessage={errorMessage}
        emailKeyboard="email-address"
        testIDs={FIELD_TEST_IDS}
      />
      <Button
        testID={TEST_ID.signInFormAuthenticationButton}
        loading={isLoading}
        accessibilityLabel="Sign in"
        accessibilityHint="Navigates the authenticated user to the home screen"
        onPress={credentials.submit}
      >
        Sign in
      </Button>
      <PasscodeInsteadButton
        testID={TEST_ID.signInFormUseOtpButton}
        disabled={isLoading}
        onPress={props.onUseOtpClick}
      />
      <Button
        testID={TEST_ID.forgotPasswordButton}
        variant="unfilled"
        accessibilityLabel={forgotLabel}
        accessibilityHint="Navigates to the password reset screen"
        onPress={() => navigation.navigate(SCREEN.FORGOT_PASSWORD_SCREEN)}
      >
        {forgotLabel}
      </Button>
      <SignInTermsAndPolicy testID={TEST_ID.signInTermsAndPolicyInfo} />
    </Column>
  );
}
