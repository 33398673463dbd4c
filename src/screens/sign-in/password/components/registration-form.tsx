import { AuthenticationType } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { MarketingPreference, TermsAndPolicy } from '@/features/account/consents';
import { useAnalytics } from '@/services/analytics';

import { useKvrRegistration } from '../../signing-in/password-hooks';
import { useCredentials, type CredentialsFormProps } from '../use-credentials';
import { CredentialFields } from './credential-fields';
import { PasscodeInsteadButton } from './passcode-instead-button';

type Props = CredentialsFormProps & {
  marketingPreference: boolean;
  setMarketingPreference: (declines: boolean) => void;
};

export function RegistrationForm({ marketingPreference, setMarketingPreference, ...props }: Props) {
  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: { activity: 'registration', screen: 'loginRegisterForm' },
  });

  const { registerViaKVR, status, message } = useKvrRegistration();
  const credentials = useCredentials(AuthenticationType.REGISTER, props, (typed) =>
    registerViaKVR({ ...typed, consent__insights__22: !marketingPreference, action: props.action }),
  );
  const isLoading = status === 'in-progress';
  const { testID } = props;

  return (
    <Column testID={testID} gap="S400">
      <CredentialFields isNewPassword credentials={credentials} errorMessage={message} testID={testID} />
      <MarketingPreference
        testID={`${testID}-marketing-preference`}
        marketingPreference={marketingPreference}
        setMarketingPreference={setMarketingPreference}
      />
      <Button
        testID={`${testID}-authentication-button`}
        loading={isLoading}
        accessibilityLabel="Register"
        accessibilityHint="Registers the user"
        onPress={credentials.submit}
      >
        Register
      </Button>
      <PasscodeInsteadButton
        testID={`${testID}-use-otp-button`}
        disabled={isLoading}
        onPress={props.onUseOtpClick}
      />
      <TermsAndPolicy testID={`${testID}-terms-and-policy-info`} />
    </Column>
  );
}
