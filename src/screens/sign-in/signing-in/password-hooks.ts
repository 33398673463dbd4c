import { useRef } from 'react';

import { AuthenticationNetwork, ERROR_MESSAGE } from '@/config';
import { useLockFields } from '@/design-system/pressable';
import { changeConsents, EMAIL_NEWSLETTER_CONSENT_ID } from '@/features/account/newsletter-consent';
import { tellFailure } from '@/features/common/saving';
import { useWhereabouts } from '@/features/common/whereabouts';
import {
  AuthType,
  REGISTER_USER_V4_MUTATION,
  SIGN_IN_USER_V4_MUTATION,
  SIGN_IN_WITH_PASSWORD_MUTATION,
  type SigninUserV4Mutation,
} from '@/graphql';
import { SCREEN, useAppNavigation, type PostAuthenticationAction } from '@/navigation';
import { logger } from '@/utils/logger';

import { accepted, firstPartyConsent, requestSignIn } from './sign-in-request';
import { useSignInAttempt, type Outcome, type SignInRequest } from './use-sign-in-attempt';

type Credentials = { email: string; password: string; action?: PostAuthenticationAction };
type KnownCredentials = Credentials & {
  /** Empties the field, whose password is about to be replaced. */
  forgetPassword: () => void;
};
type Answer = SigninUserV4Mutation['signinUserV4'];

const network = AuthenticationNetwork.KVR;

const SIGN_IN_REFUSALS = new Map<string, string>([
  ['WEAK_PASSWORD', ERROR_MESSAGE.PASSWORD_WEAK],
  ['EMAIL_VERIFICATION_NEEDED', ERROR_MESSAGE.PASSWORD_AUTHENTICATION],
  ['INVALID_CREDENTIALS', ERROR_MESSAGE.INCORRECT_EMAIL_PASSWORD],
]);

const REGISTRATION_REFUSALS = new Map<string, string>([
  ['WEAK_PASSWORD', ERROR_MESSAGE.PASSWORD_WEAK],
  ['EMAIL_EXISTS', ERROR_MESSAGE.EMAIL_EXISTS],
]);

function refusal(errorCode: string, known: Map<string, string>): Outcome {
  const message = known.get(errorCode);
  if (message) logger.info(message, { errorCode, network });
  else logger.error(errorCode, { errorCode, network });
  return { status: 'error', message, errorCode };
}

function readSignIn(answer: Answer, { action }: Credentials, successLine: string): Outcome {
  if (answer.__typename === 'AuthError') return refusal(answer.errorCode, SIGN_IN_REFUSALS);

  logger.info(successLine, { network });
  return accepted(network, answer, action);
}

const toVariables = ({ email, password }: Credentials) => ({
  input: { email, password, staySignedIn: true },
});

/** If the server finds the password too weak, the user is not signed in, but led to where it is changed. */
function usePasswordAttempt() {
  const navigation = useAppNavigation();
  const { onceHere } = useWhereabouts();
  const { attempt, status, message } = useSignInAttempt();

  async function signIn({ email, forgetPassword }: KnownCredentials, request: SignInRequest) {
    const outcome = await attempt(request);
    if (outcome.status !== 'error' || outcome.errorCode !== 'WEAK_PASSWORD') return;
    onceHere(() => {
      forgetPassword();
      // The password itself stays behind: route parameters end up in crash reports.
      navigation.navigate(SCREEN.CHANGE_PASSWORD, { email });
    });
  }

  return { signIn, status, message };
}

/** Password sign-in of the tabbed screen. */
export function useKvrSignIn() {
  const { signIn, status, message } = usePasswordAttempt();

  const signInViaKVR = (credentials: KnownCredentials) =>
    signIn(credentials, async () => {
      const answer = await requestSignIn(SIGN_IN_USER_V4_MUTATION, toVariables(credentials));
      return readSignIn(answer, credentials, 'Sign in attempt via Version 4 successful');
    });

  return { signInViaKVR, status, message };
}

/** Password sign-in of the unified screen, which has a way on after too many attempts. */
export function useSignInWithPassword({
  onMaxAttemptsExceeded,
}: {
  onMaxAttemptsExceeded: (email: string) => void;
}) {
  const { signIn, status, message } = usePasswordAttempt();

  const signInWithPassword = (credentials: KnownCredentials) =>
    signIn(credentials, async (isGivenUp) => {
      const answer = await requestSignIn(SIGN_IN_WITH_PASSWORD_MUTATION, toVariables(credentials));
      if (isGivenUp()) return { status: 'cancelled' };
      if (answer.__typename === 'AuthError' && answer.errorCode === 'MAX_ATTEMPTS_EXCEEDED') {
        logger.info('Max password attempts exceeded, redirecting to OTP', { network });
        onMaxAttemptsExceeded(credentials.email);
        return { status: 'handed-over' };
      }
      return readSignIn(answer, credentials, 'Sign in with password successful');
    });

  return { signInWithPassword, status, message };
}

export function useKvrRegistration() {
  const { attempt, status, message } = useSignInAttempt();
  useLockFields(status === 'in-progress');
  /** The address of a registration without an answer. The server may have made its account. */
  const unanswered = useRef<string>(undefined);

  async function register(credentials: Credentials, agrees: boolean) {
    const { email, password } = credentials;
    const input = { email, password, ...firstPartyConsent(agrees), staySignedIn: true };
    const answer = await requestSignIn(REGISTER_USER_V4_MUTATION, { input }).catch((error: unknown) => {
      unanswered.current = email;
      throw error;
    });
    const exists = answer.__typename === 'AuthError' && answer.errorCode === 'EMAIL_EXISTS';
    if (!exists || unanswered.current !== email) return answer;

    const known = await requestSignIn(SIGN_IN_USER_V4_MUTATION, toVariables(credentials));
    // The account was made with the marketing choice of that press.
    const hasOptedOut = known.__typename === 'AuthnSuccess' && !agrees;
    if (hasOptedOut) changeConsents([{ id: EMAIL_NEWSLETTER_CONSENT_ID, agreed: false }]).catch(tellFailure);
    return known;
  }

  const registerViaKVR = ({
    consent__insights__22: agrees,
    ...credentials
  }: Credentials & { consent__insights__22: boolean }) =>
    attempt(async () => {
      const answer = await register(credentials, agrees);
      if (answer.__typename === 'AuthError') return refusal(answer.errorCode, REGISTRATION_REFUSALS);

      logger.info('Register attempt via Version 3 successful', { network });
      return accepted(network, { ...answer, authType: AuthType.Register }, credentials.action);
    });

  return { registerViaKVR, status, message };
}
