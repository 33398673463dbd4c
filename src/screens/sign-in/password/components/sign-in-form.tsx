import { AuthenticationType, ERROR_MESSAGE } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { SignInTermsAndPolicy } from '@/features/account/consents';
import { SCREEN, useAppNavigation } from '@/navigation';
import { useAnalytics } from '@/services/analytics';

import { useKvrSignIn } from '../../signing-in/password-hooks';
import { useCredentials, type CredentialsFormProps } from '../use-credentials';
import { CredentialFields } from './credential-fields';
import { PasscodeInsteadButton } from './passcode-instead-button';

export function SignInForm(props: CredentialsFormProps) {
  const navigation = useAppNavigation();
  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: { activity: 'signin', screen: 'loginSignInForm' },
  });

  const { signInViaKVR, status, message } = useKvrSignIn();
  const credentials = useCredentials(AuthenticationType.SIGN_IN, props, (typed) =>
    signInViaKVR({ ...typed, action: props.action }),
  );
  const isLoading = status === 'in-progress';
  const { testID } = props;
  // A weak password has opened the screen that changes it.
  const errorMessage = message === ERROR_MESSAGE.PASSWORD_WEAK ? undefined : message;
  const forgotLabel =
    message === ERROR_MESSAGE.PASSWORD_AUTHENTICATION ? 'Reset password' : 'Forgot password?';

  return (
    <Column testID={testID} gap="S400">
      <CredentialFields
        credentials={credentials}
        errorMessage={errorMessage}
        emailKeyboard="email-address"
        testID={testID}
      />
      <Button
        testID={`${testID}-authentication-button`}
        loading={isLoading}
        accessibilityLabel="Sign in"
        accessibilityHint="Navigates the authenticated user to the home screen"
        onPress={credentials.submit}
      >
        Sign in
      </Button>
      <PasscodeInsteadButton
        testID={`${testID}-use-otp-button`}
        disabled={isLoading}
        onPress={props.onUseOtpClick}
      />
      <Button
        testID={`${testID}-forgot-password-button`}
        variant="unfilled"
        accessibilityLabel={forgotLabel}
        accessibilityHint="Navigates to the password reset screen"
        onPress={() => navigation.navigate(SCREEN.FORGOT_PASSWORD_SCREEN)}
      >
        {forgotLabel}
      </Button>
      <SignInTermsAndPolicy testID={`${testID}-terms-and-policy-info`} />
    </Column>
  );
}
