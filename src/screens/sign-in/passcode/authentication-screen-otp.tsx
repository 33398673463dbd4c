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
import { trackGenerateOtp } from '../signing-in/passcode-events';
import { useGenerateAndSendOneTimePasscode } from '../signing-in/passcode-hooks';
import {
  useMarketingPreference,
  type MarketingPreferenceState,
} from '../signing-in/use-marketing-preference';
import { GenerateOneTimePasscodeStep } from './components/generate-otp-step-view';
import { VerifyOneTimePasscodeStep } from './components/verify-otp-step-view';
import type { PasscodeForm } from './form';

type Props = ScreenProps<typeof SCREEN.AUTHENTICATION>;

/** A passcode that went out. */
type Sent = { email: string; hasSoftOptIn: boolean };

/**
 * The default way in. A passcode signs a known address in and registers a new one; the server decides which. For another
 * address the steps are mounted anew, so that a late answer about the last one changes nothing.
 */
export function OneTimePasscodeAuthenticationScreen(props: Props) {
  const [earlier, setEarlier] = useState<readonly Sent[]>([]);
  const marketing = useMarketingPreference(props.route.params);

  function editEmail(sent: Sent) {
    void beginSignIn();
    unfinishedSignIn.remove();
    setEarlier([...earlier, sent]);
  }

  return (
    <Steps key={earlier.length} {...props} marketing={marketing} earlier={earlier} onEditEmail={editEmail} />
  );
}

type StepsProps = Props & {
  marketing: MarketingPreferenceState;
  earlier: readonly Sent[];
  onEditEmail: (sent: Sent) => void;
};

function Steps({ route: { params }, navigation, marketing, earlier, onEditEmail }: StepsProps) {
  const { action, initialEmail = '' } = params;
  /** Missing until a passcode is on its way. */
  const [sent, setSent] = useState<Sent | null>(unfinishedSignIn.read);
  const { onSubmitSendOtpEmail, isSubmitting, errorMessage } = useGenerateAndSendOneTimePasscode();
  const methods = useForm<PasscodeForm>({
    defaultValues: { email: earlier.at(-1)?.email ?? initialEmail, passcode: '' },
    shouldFocusError: false,
  });

  /** The field can be edited while the request runs, so the address is kept with the passcode. */
  async function sendPasscode({ email }: PasscodeForm) {
    trackGenerateOtp();
    const reply = await onSubmitSendOtpEmail(email);
    if (reply?.wasSent) return setSent({ email, hasSoftOptIn: reply.hasSoftOptIn });
    // One that went there before the user pressed the pencil is still good.
    const isSame = (last: Sent) => last.email.toLowerCase() === email.toLowerCase();
    return setSent(earlier.findLast(isSame) ?? null);
  }

  const switchToPassword = () =>
    navigation.replace(SCREEN.PASSWORD_AUTH, {
      ...params,
      initialEmail: methods.getValues('email'),
      hasOptedOut: marketing.marketingPreference,
    });

  return (
    <AuthenticationFrame testID={TEST_ID.otpScreen} header={<PasscodeHeader />}>
      {sent ? (
        <VerifyOneTimePasscodeStep
          {...marketing}
          testID={TEST_ID.otpVerifyForm}
          methods={methods}
          action={action}
          email={sent.email}
          hasSoftOptIn={sent.hasSoftOptIn}
          initialErrorMessage={errorMessage}
          onEditEmail={() => onEditEmail(sent)}
        />
      ) : (
        <>
          <SocialAuthentication testID={TEST_ID.socialAuthentication} action={action} />
          <OrSeparator>or continue with your email</OrSeparator>
          <GenerateOneTimePasscodeStep
            testID={TEST_ID.otpGenerateForm}
            methods={methods}
            onSend={sendPasscode}
            isSending={isSubmitting}
            errorMessage={errorMessage}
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
