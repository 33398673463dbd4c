import { useState } from 'react';

import { useResendCountdown } from '@/features/account/passcode';
import type { PostAuthenticationAction } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import { useGenerateAndSendOneTimePasscode, useSignInWithOneTimePasscode } from './passcode-hooks';

type Options = {
  email: string;
  action?: PostAuthenticationAction;
  /** Whether the user ticked the marketing opt-out; missing where it is not offered. */
  hasOptedOut?: boolean;
  /** Why the first passcode could not be sent. */
  initialErrorMessage?: string;
  onResend: () => void;
};

/** Checking a passcode and asking for another, as both screens that take one do it. */
export function usePasscodeEntry({
  email,
  action,
  hasOptedOut,
  initialErrorMessage = '',
  onResend,
}: Options) {
  const signIn = useSignInWithOneTimePasscode();
  const send = useGenerateAndSendOneTimePasscode();
  const countdown = useResendCountdown({ startsRunning: !initialErrorMessage });
  const [lastRequest, setLastRequest] = useState<'first-send' | 'resend' | 'sign-in'>('first-send');

  const verify = useSingleRun((passcode: string) => {
    setLastRequest('sign-in');
    return signIn.onSubmitSignInWithOtp({
      email,
      passcode,
      staySignedIn: true,
      action,
      ...(hasOptedOut !== undefined && { firstPartyMarketingPreference: !hasOptedOut }),
    });
  });

  const resend = useSingleRun(async () => {
    setLastRequest('resend');
    onResend();
    // A refusal starts the wait too: it may be the server's way of saying "not so often".
    if (await send.onSubmitSendOtpEmail(email)) countdown.restart();
  });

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
    isVerifying: signIn.isSubmitting,
    isResending: send.isSubmitting,
    wasResendRefused: send.submitError,
    canResend: !countdown.isRunning && !signIn.isSubmitting && !send.isSubmitting,
  };
}
