import { AuthenticationNetwork } from '@/config';
import { useLockFields } from '@/design-system/pressable';
import { PASSCODE_ERROR } from '@/features/account/passcode';
import {
  GENERATE_AND_SEND_ONE_TIME_PASSCODE,
  SIGN_IN_WITH_ONE_TIME_PASSCODE,
  type SignInWithOneTimePasscodeInput,
} from '@/graphql';
import type { PostAuthenticationAction } from '@/navigation';
import { getErrorKind, send } from '@/services/network';
import { useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { beginSignIn } from './begin-sign-in';
import { trackVerifyOtpFailure, trackVerifyOtpSuccess } from './passcode-events';
import { toRequestState } from './request-state';
import { accepted, firstPartyConsent, requestSignIn } from './sign-in-request';
import { useSignInAttempt } from './use-sign-in-attempt';

const network = AuthenticationNetwork.KVR_OTP;

/** `hasSoftOptIn` says that the address is new to us, and is to be offered the marketing opt-out. */
type SendReply = { wasSent: boolean; hasSoftOptIn: boolean };

export function useGenerateAndSendOneTimePasscode() {
  const { status, message = '', updateStatus } = useStatus();

  /** Never rejects: without a reply it resolves to nothing. */
  async function onSubmitSendOtpEmail(email: string): Promise<SendReply | undefined> {
    updateStatus('in-progress');
    await beginSignIn();
    const reply = await send(GENERATE_AND_SEND_ONE_TIME_PASSCODE, { email }).catch(() => undefined);

    const passcode = reply?.generatedOneTimePasscode;
    const wasSent = Boolean(passcode) && passcode?.status !== 'error';
    if (wasSent) updateStatus('success');
    else updateStatus('error', { message: passcode?.userMessage || PASSCODE_ERROR.notSent });

    return reply ? { wasSent, hasSoftOptIn: reply.shouldDisplaySoftOptIn ?? false } : undefined;
  }

  return { ...toRequestState(status), errorMessage: message, onSubmitSendOtpEmail };
}

type PasscodeSignIn = {
  email: string;
  passcode: string;
  staySignedIn: boolean;
  action?: PostAuthenticationAction;
  /** Left out, and not false, when the opt-out was not offered. */
  firstPartyMarketingPreference?: boolean;
};

async function checkPasscode(input: SignInWithOneTimePasscodeInput) {
  try {
    return await requestSignIn(SIGN_IN_WITH_ONE_TIME_PASSCODE, { input });
  } catch (error) {
    // Only its kind: the error's text may quote the passcode.
    logger.error('Error authenticating with OTP', { error: getErrorKind(error), network });
    return undefined;
  }
}

export function useSignInWithOneTimePasscode() {
  const { attempt, status, message = '' } = useSignInAttempt(PASSCODE_ERROR.notVerified);
  // It registers too, with the marketing choice that stands beside it.
  useLockFields(status === 'in-progress');

  const onSubmitSignInWithOtp = ({
    action,
    firstPartyMarketingPreference: agrees,
    ...input
  }: PasscodeSignIn) =>
    attempt(async () => {
      const answer = await checkPasscode({
        ...input,
        ...(agrees !== undefined && firstPartyConsent(agrees)),
      });

      if (answer?.__typename !== 'AuthnSuccess') {
        const errorCode = answer?.errorCode;
        if (errorCode) logger.warning('Error response when authenticating with OTP', { network, errorCode });
        trackVerifyOtpFailure();
        return { status: 'error', message: answer?.userErrorMessage ?? undefined };
      }

      trackVerifyOtpSuccess();
      logger.info('Authentication attempt with OTP successful', { network });
      return accepted(network, answer, action);
    });

  return { ...toRequestState(status), errorMessage: message, onSubmitSignInWithOtp };
}
