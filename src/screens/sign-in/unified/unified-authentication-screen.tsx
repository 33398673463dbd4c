import { useState } from 'react';

import { AuthenticationType } from '@/config';
import { useLockFields } from '@/design-system/pressable';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { useWhereabouts } from '@/features/common/whereabouts';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import {
  AUTHENTICATION_SCREEN_TEST_ID,
  AuthenticationFrame,
  AuthenticationScreenHeader,
} from '../components/authentication-frame';
import { updatePreferredAuthFlow, useGetAuthConfig } from '../signing-in/auth-flow';
import { beginSignIn } from '../signing-in/begin-sign-in';
import { useGenerateAndSendOneTimePasscode } from '../signing-in/passcode-hooks';
import {
  useMarketingPreference,
  type MarketingPreferenceState,
} from '../signing-in/use-marketing-preference';
import { EmailEntryView } from './components/email-entry-view';
import { OtpEntryView } from './components/otp-entry-view';
import { PASSWORD_ENTRY_VIEW_COPY, PasswordEntryView } from './components/password-entry-view';
import { trackEditEmail, trackOtpRequest } from './events';

type Step =
  | { view: 'email' }
  | { view: 'password'; email: string }
  | { view: 'otp'; email: string; hasSoftOptIn: boolean; title?: string };

type Props = ScreenProps<typeof SCREEN.AUTHENTICATION>;

/** For another address all steps are mounted anew, so that a late answer about the last one changes nothing. */
export function UnifiedAuthenticationScreen({ route }: Props) {
  const [edits, setEdits] = useState(0);
  const marketing = useMarketingPreference(route.params);

  function editEmail() {
    trackEditEmail();
    void beginSignIn();
    unfinishedSignIn.remove();
    setEdits(edits + 1);
  }

  return <Steps key={edits} params={route.params} marketing={marketing} editEmail={editEmail} />;
}

type StepsProps = Pick<Props['route'], 'params'> & {
  marketing: MarketingPreferenceState;
  editEmail: () => void;
};

/** Asks for the address first; the server then says whether a passcode or a password follows. */
function Steps({ params, marketing, editEmail }: StepsProps) {
  const { action, showHeaderTitle = false, customHeaderTitle } = params;
  const [step, setStep] = useState<Step>(() => {
    const unfinished = unfinishedSignIn.read();
    return unfinished ? { view: 'otp', ...unfinished } : { view: 'email' };
  });

  const { isHere } = useWhereabouts();
  const { fetchAuthConfig, isLoading } = useGetAuthConfig();
  const { onSubmitSendOtpEmail, isSubmitting, errorMessage } = useGenerateAndSendOneTimePasscode();
  useLockFields(isLoading || isSubmitting);

  // The passcode view opens even when the sending has failed: it says so, and offers another try.
  const handleEmailNext = useSingleRun(async (email: string) => {
    const isGivenUp = await beginSignIn();
    const isPasscodeWanted = await fetchAuthConfig(email);
    // The user has left, or has begun another sign-in, which sending a passcode would cancel.
    if (isGivenUp() || !isHere()) return;
    if (!isPasscodeWanted) return setStep({ view: 'password', email });

    const reply = await onSubmitSendOtpEmail(email);
    trackOtpRequest('initial_request');
    setStep({ view: 'otp', email, hasSoftOptIn: reply?.hasSoftOptIn ?? false });
  });

  const goToOtp = useSingleRun(async (email: string, title?: string) => {
    updatePreferredAuthFlow(email);
    await onSubmitSendOtpEmail(email);
    trackOtpRequest('forgot_password_request');
    setStep({ view: 'otp', email, hasSoftOptIn: false, title });
  });

  const isNewUser = step.view === 'otp' && step.hasSoftOptIn;

  return (
    <AuthenticationFrame
      testID={AUTHENTICATION_SCREEN_TEST_ID.screen}
      header={
        <AuthenticationScreenHeader
          unifiedFlow
          authenticationType={isNewUser ? AuthenticationType.REGISTER : AuthenticationType.SIGN_IN}
          showTitle={showHeaderTitle}
          customTitle={customHeaderTitle}
        />
      }
    >
      {step.view === 'email' && (
        <EmailEntryView
          showTitle={params.showTitle}
          title={params.title}
          subtitle={params.subtitle}
          initialEmail={params.initialEmail}
          action={action}
          loading={isLoading || isSubmitting}
          onNext={handleEmailNext}
        />
      )}
      {step.view === 'password' && (
        <PasswordEntryView
          email={step.email}
          action={action}
          isSendingCode={isSubmitting}
          onBack={editEmail}
          onForgotPassword={() => goToOtp(step.email)}
          onMaxAttemptsExceeded={(email) =>
            goToOtp(email, PASSWORD_ENTRY_VIEW_COPY.maxAttemptsExceededOtpTitle)
          }
        />
      )}
      {step.view === 'otp' && (
        <OtpEntryView
          {...marketing}
          email={step.email}
          action={action}
          hasSoftOptIn={step.hasSoftOptIn}
          title={step.title}
          initialErrorMessage={errorMessage}
          onBack={editEmail}
        />
      )}
    </AuthenticationFrame>
  );
}
