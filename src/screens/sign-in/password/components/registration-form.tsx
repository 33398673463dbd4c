import { AuthenticationType } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { MarketingPreference, TermsAndPolicy } from '@/features/account/consents';
import { ANALYTICS_EVENT, useAnalytics } from '@/services/analytics';

import { useKvrRegistration } from '../../session/password-hooks';
import { useCredentials, type CredentialsFormProps } from '../use-credentials';
import { CredentialFields } from './credential-fields';
import { PasscodeInsteadButton } from './passcode-instead-button';

const PREFIX = 'authentication-screen-registration-form';

const REGISTRATION_FORM_TEST_ID = {
  registrationFormEmailInput: `${PREFIX}-email-input`,
  registrationFormNativeEmailInput: `${PREFIX}-native-email-input`,
  registrationFormPasswordInput: `${PREFIX}-password-input`,
  registrationFormNativePasswordInput: `${PREFIX}-native-password-input`,
  registrationFormPasswordVisibleIcon: `${PREFIX}-show-password-icon-button`,
  registrationFormPasswordHiddenIcon: `${PREFIX}-hide-password-icon-button`,
  registrationFormMarketingPreference: `${PREFIX}-marketing-preference`,
  registrationFormTermsAndPolicyInfo: `${PREFIX}-terms-and-policy-info`,
  registrationFormAuthenticationButton: `${PREFIX}-authentication-button`,
  registrationFormErrorMessage: `${PREFIX}-error-message`,
  registrationFormUseOtpButton: `${PREFIX}-use-otp-button`,
} as const;

const TEST_ID = REGISTRATION_FORM_TEST_ID;

const FIELD_TEST_IDS = {
  error: TEST_ID.registrationFormErrorMessage,
  emailField: TEST_ID.registrationFormEmailInput,
  emailInput: TEST_ID.registrationFormNativeEmailInput,
  password: {
    field: TEST_ID.registrationFormPasswordInput,
    input: TEST_ID.registrationFormNativePasswordInput,
    show: TEST_ID.registrationFormPasswordVisibleIcon,
    hide: TEST_ID.registrationFormPasswordHiddenIcon,
  },
};

type Props = CredentialsFormProps & {
  marketingPreference: boolean;
  setMarketingPreference: (declines: boolean) => void;
};

export function RegistrationForm({ marketingPreference, setMarketingPreference, ...props }: Props) {
  useAnalytics({
    eventName: ANALYTICS_EVENT.viewedPageCaps,
    taxonomy: { activity: 'registration', screen: 'loginRegisterForm' },
  });

  const { registerViaKVR, status, message } = useKvrRegistration();
  const credentials = useCredentials(AuthenticationType.REGISTER, props, (typed) =>
    registerViaKVR({ ...typed, consent__insights__22: !marketingPreference, action: props.action }),
  );
  const isLoading = status === 'in-progress';

  return (
    <Column testID={props.testID} gap="S400">
      <CredentialFields
        isNewPassword
        credentials={credentials}
        errorMessage={message}
        testIDs={FIELD_TEST_IDS}
      />
      <MarketingPreference
        testID={TEST_ID.registrationFormMarketingPreference}
        marketingPreference={marketingPreference}
        setMarketingPreference={setMarketingPreference}
      />
      <Button
        testID={TEST_ID.registrationFormAuthenticationButton}
        loading={isLoading}
        accessibilityLabel="Register"
        accessibilityHint="Registers the user"
        onPress={credentials.submit}
      >
        Register
      </Button>
      <PasscodeInsteadButton
        testID={TEST_ID.registrationFormUseOtpButton}
        disabled={isLoading}
        onPress={props.onUseOtpClick}
      />
      <TermsAndPolicy testID={TEST_ID.registrationFormTermsAndPolicyInfo} />
    </Column>
  );
}
