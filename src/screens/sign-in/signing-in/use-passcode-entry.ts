import { useEffect, useState } from 'react';

import { useResendCountdown } from '@/features/account/passcode';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { useAppNavigation, type PostAuthenticationAction } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import { useGenerateAndSendOneTimePasscode, useSignInWithOneTimePasscode } from './passcode-hooks';

type Options = {
  email: string;
  action?: PostAuthenticationAction;
  /** The marketing opt-out is offered. */
  hasSoftOptIn: boolean;
  hasOptedOut: boolean;
  /** Why the last passcode could not be sent. */
  initialErrorMessage?: string;
  /** One has gone out to the address, perhaps before that. */
  hasPasscode?: boolean;
  onResend: () => void;
};

/** Checking a passcode and asking for another, as both screens that take one do it. */
export function usePasscodeEntry({
  email,
  action,
  hasSoftOptIn,
  hasOptedOut,
  initialErrorMessage = '',
  hasPasscode = !initialErrorMessage,
  onResend,
}: Options) {
  const signIn = useSignInWithOneTimePasscode();
  const send = useGenerateAndSendOneTimePasscode();
  const navigation = useAppNavigation();
  /** Left by a run that Android has ended. */
  const [unfinished] = useState(unfinishedSignIn.read);
  // After a start by a link, the route can name another errand. The sign-in carries out both.
  const errand = unfinished?.action ?? action;
  const countdown = useResendCountdown({ startsRunning: !initialErrorMessage && !unfinished });
  const [wasSent, setWasSent] = useState(hasPasscode);
  const [lastRequest, setLastRequest] = useState<'first-send' | 'resend' | 'sign-in'>('first-send');

  useEffect(() => {
    // The screen that a form or a sheet stood on ends with the app.
    const lasting = errand?.type === 'return-to-form' ? errand.earlier : errand;
    if (wasSent) unfinishedSignIn.write({ email, action: lasting, hasSoftOptIn, hasOptedOut });
    // Also for another passcode, which starts the time anew.
  }, [wasSent, email, errand, hasSoftOptIn, hasOptedOut, send.isSubmitting]);
  // As the user leaves the screen, and not as it unmounts: it also does when Android closes the window alone.
  useEffect(() => navigation.addListener('beforeRemove', unfinishedSignIn.remove), [navigation]);

  const verify = useSingleRun((passcode: string) => {
    setLastRequest('sign-in');
    return signIn.onSubmitSignInWithOtp({
      email,
      passcode,
      staySignedIn: true,
      action: errand,
      ...(hasSoftOptIn && { firstPartyMarketingPreference: !hasOptedOut }),
    });
  });

  /** Tells whether another passcode has gone out. */
  async function resend(): Promise<boolean> {
    setLastRequest('resend');
    onResend();
    const reply = await send.onSubmitSendOtpEmail(email);
    if (reply?.wasSent) setWasSent(true);
    // A refusal starts the wait too: it may be the server's way of saying "not so often".
    if (reply) countdown.restart();
    return reply?.wasSent ?? false;
  }

  const errors = {
    'first-send': initialErrorMessage,
    resend: send.errorMessage,
    'sign-in': signIn.errorMessage,
  };

  return {
    verify,
    resend,
    countdown,
    errorMessage: errors[lastRequest],
    /** At least one passcode has gone out. */
    wasSent,
    isVerifying: signIn.isSubmitting,
    isResending: send.isSubmitting,
    wasResendRefused: send.submitError,
    canResend: !countdown.isRunning && !signIn.isSubmitting && !send.isSubmitting,
  };
}
