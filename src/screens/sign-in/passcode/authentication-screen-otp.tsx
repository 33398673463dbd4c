import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native-unistyles';

import { BackButton, Header } from '@/design-system/header';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { SCREEN, type ScreenProps } from '@/navigation';

import {
  AUTHENTICATION_SCREEN_TEST_ID as TEST_ID,
  AuthenticationFrame,
} from '../components/authentication-frame';
import { OrSeparator } from '../components/or-separator';
import { SocialAuthentication } from '../components/social-authentication';
import { beginSignIn } from '../signing-in/begin-sign-in';
import { GenerateOneTimePasscodeStep } from './components/generate-otp-step-view';
import { VerifyOneTimePasscodeStep } from './components/verify-otp-step-view';
import type { PasscodeForm } from './form';

/** The default way in. A passcode signs a known address in and registers a new one; the server decides which. */
export function OneTimePasscodeAuthenticationScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof SCREEN.AUTHENTICATION>) {
  const { action, initialEmail = '' } = params;
  /** Missing until a passcode is on its way. */
  const [sent, setSent] = useState<{ email: string; hasSoftOptIn: boolean } | null>(unfinishedSignIn.read);
  const methods = useForm<PasscodeForm>({
    defaultValues: { email: initialEmail, passcode: '' },
    shouldFocusError: false,
  });

  const switchToPassword = () =>
    navigation.replace(SCREEN.PASSWORD_AUTH, { ...params, initialEmail: methods.getValues('email') });

  return (
    <AuthenticationFrame testID={TEST_ID.otpScreen} header={<PasscodeHeader />}>
      {sent ? (
        <VerifyOneTimePasscodeStep
          testID={TEST_ID.otpVerifyForm}
          methods={methods}
          action={action}
          email={sent.email}
          hasSoftOptIn={sent.hasSoftOptIn}
          onEditEmail={() => {
            void beginSignIn();
            navigation.replace(SCREEN.AUTHENTICATION, { ...params, initialEmail: sent.email });
          }}
        />
      ) : (
        <>
          <SocialAuthentication testID={TEST_ID.socialAuthentication} action={action} />
          <OrSeparator>or continue with your email</OrSeparator>
          <GenerateOneTimePasscodeStep
            testID={TEST_ID.otpGenerateForm}
            methods={methods}
            onSent={setSent}
            onUsePasswordClick={switchToPassword}
          />
        </>
      )}
    </AuthenticationFrame>
  );
}

function PasscodeHeader() {
  return (
    <Header
      title="Sign in or register"
      safeAreaEdges={[]}
      style={styles.header}
      RightActionComponent={
        <BackButton
          icon="close"
          accessibilityLabel="Close"
          accessibilityHint="Closes the OTP authentication screen"
        />
      }
    />
  );
}

const styles = StyleSheet.create({ header: { height: 68 } });
