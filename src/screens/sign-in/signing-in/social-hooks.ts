import { useState } from 'react';

import { AuthenticationNetwork } from '@/config';
import { APPLE_SIGN_IN_MUTATION_V4, GOOGLE_SIGN_IN_MUTATION_V4 } from '@/graphql';
import type { PostAuthenticationAction } from '@/navigation';
import { appleLoginSDK, googleLoginSDK } from '@/services/sign-in';
import { logger } from '@/utils/logger';

import { accepted, requestSignIn } from './sign-in-request';
import { useSignInAttempt, type Outcome } from './use-sign-in-attempt';

export type SocialNetwork = Extract<AuthenticationNetwork, 'google' | 'apple'>;

type Request = { action?: PostAuthenticationAction };

async function askGoogle({ action }: Request, isGivenUp: () => boolean): Promise<Outcome> {
  const picked = await googleLoginSDK();
  if (!picked) {
    logger.error('[GoogleLoginSDK] no response from google login sdk');
    return { status: 'error' };
  }
  if ('status' in picked || isGivenUp()) return { status: 'cancelled' };

  const input = { accessToken: picked.accessToken, staySignedIn: true };
  const answer = await requestSignIn(GOOGLE_SIGN_IN_MUTATION_V4, { input });
  if (answer.__typename !== 'AuthnSuccess') {
    logger.error(`[SocialSignInGoogleV4Mutation] completed with auth error code: ${answer.errorCode}`);
    return { status: 'error' };
  }

  logger.info(`[SocialSignInGoogleV4Mutation] google sign in successful. authType: ${answer.authType}`);
  return accepted(AuthenticationNetwork.GOOGLE, answer, action);
}

async function askApple({ action }: Request): Promise<Outcome> {
  const picked = await appleLoginSDK();
  if (!picked) return { status: 'error' };

  const input = {
    idToken: picked.identityToken ?? '',
    firstName: picked.fullName?.givenName,
    lastName: picked.fullName?.familyName,
    staySignedIn: true,
  };
  const answer = await requestSignIn(APPLE_SIGN_IN_MUTATION_V4, { input });
  if (answer.__typename !== 'AuthnSuccess' || !answer.sessionId) {
    logger.error('Apple sign in mutation completed but returned no sessionId');
    return { status: 'error' };
  }

  logger.info('Sign in attempt successful', { network: AuthenticationNetwork.APPLE });
  return accepted(AuthenticationNetwork.APPLE, answer, action);
}

function useGoogleSignIn() {
  const { attempt, ...state } = useSignInAttempt();
  const signInViaGoogle = (request: Request) => attempt((isGivenUp) => askGoogle(request, isGivenUp));
  return { ...state, signInViaGoogle };
}

function useAppleSignIn() {
  const { attempt, ...state } = useSignInAttempt();
  return { ...state, signInViaApple: (request: Request) => attempt(() => askApple(request)) };
}

/** One entry for both providers. The status is that of the one chosen last. */
export function useSocialSignIn() {
  const [network, setNetwork] = useState<SocialNetwork>();
  const google = useGoogleSignIn();
  const apple = useAppleSignIn();

  function signInViaSocial({ network: chosen, action }: Request & { network: SocialNetwork }) {
    setNetwork(chosen);
    const signIn = chosen === AuthenticationNetwork.APPLE ? apple.signInViaApple : google.signInViaGoogle;
    return signIn({ action });
  }

  const { status, message } = network === AuthenticationNetwork.APPLE ? apple : google;
  return { signInViaSocial, network, status, message };
}
