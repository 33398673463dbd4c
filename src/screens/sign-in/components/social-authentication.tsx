import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { AuthenticationNetwork } from '@/config';
import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Column, Row } from '@/design-system/layout';
import type { PostAuthenticationAction } from '@/navigation';

import { useSocialSignIn } from '../signing-in/social-hooks';

const SOCIAL_AUTHENTICATION_TEST_ID = {
  appleSignInButton: 'authentication-screen-social-authentication-apple-sign-in-button',
  googleSignInButton: 'authentication-screen-social-authentication-social-google-sign-in-button',
  socialAuthenticationErrorMessage: 'authentication-screen-social-authentication-error-message',
} as const;

const SocialCTAs = [
  {
    label: 'Apple',
    brand: AuthenticationNetwork.APPLE,
    testID: SOCIAL_AUTHENTICATION_TEST_ID.appleSignInButton,
  },
  {
    label: 'Google',
    brand: AuthenticationNetwork.GOOGLE,
    testID: SOCIAL_AUTHENTICATION_TEST_ID.googleSignInButton,
  },
] as const;

/** Android has no Sign in with Apple. */
const OFFERED = SocialCTAs.filter((entry) => entry.brand !== AuthenticationNetwork.APPLE);

type Props = {
  action?: PostAuthenticationAction;
  horizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function SocialAuthentication({ action, horizontal = false, style, testID }: Props) {
  const { signInViaSocial, network, status, message } = useSocialSignIn();
  const Buttons = horizontal ? Row : Column;

  return (
    <Column testID={testID} gap="S200" style={style}>
      <ErrorLine testID={SOCIAL_AUTHENTICATION_TEST_ID.socialAuthenticationErrorMessage} message={message} />
      <Buttons gap={horizontal ? 'S300' : 'S400'}>
        {OFFERED.map(({ label, brand, testID: buttonTestID }) => (
          <Button
            key={brand}
            testID={buttonTestID}
            variant="outlined"
            startIcon={brand}
            loading={network === brand && status === 'in-progress'}
            accessibilityLabel={`Sign in via ${label}`}
            accessibilityHint={`Initiates the ${label} sign in process`}
            onPress={() => signInViaSocial({ network: brand, action })}
            style={horizontal && styles.share}
          >
            {label}
          </Button>
        ))}
      </Buttons>
    </Column>
  );
}

const styles = StyleSheet.create({ share: { flex: 1 } });
