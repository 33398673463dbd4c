import type {
  RegisterUserV4Input,
  SignInWithOneTimePasscodeInput,
  SignInWithPasswordInput,
  SocialSignInAppleV4Input,
  SocialSignInV4Input,
} from '@/graphql';

import { DEMO_PASSCODE, type Account } from '../../world/accounts';
import type { Input, Resolvers, SessionContext } from '../context';
import { findAccountByEmail, registerAccount } from '../sessions';
import { authError, isUndeliverable, isWeak, refusalFor, WRONG_PASSCODE_MESSAGE } from './credentials';
import { presentUser } from './present-user';

const GOOGLE_USER = 'newcomer@example.com';
const APPLE_USER = 'apple@example.com';

/** Signs in the owner of an address that has been proved, with a new account if there is none. */
function admit(context: SessionContext, email: string, newAccount?: Partial<Account>) {
  const known = findAccountByEmail(context.sandbox, email);
  const account = known ?? registerAccount(context.sandbox, email, newAccount);
  context.signIn(account);
  return {
    __typename: 'AuthnSuccess',
    authType: known ? 'SIGNIN' : 'REGISTER',
    sessionId: account.userUuid,
    user: presentUser(account),
  };
}

/** A consent's name ends in its id: "consent.insights.22". */
function readConsents({ consents }: Pick<RegisterUserV4Input, 'consents'>) {
  return new Map(
    consents?.map(({ consentName, consentGiven }) => [Number(consentName.split('.').at(-1)), consentGiven]),
  );
}

function signInWithPassword(_: unknown, { input }: Input<SignInWithPasswordInput>, context: SessionContext) {
  const refusal = refusalFor(input.email);
  if (refusal) return authError(refusal);
  const account = findAccountByEmail(context.sandbox, input.email);
  return account?.password === input.password
    ? admit(context, input.email)
    : authError('INVALID_CREDENTIALS');
}

export const signInResolvers: Resolvers = {
  Query: {
    authConfig(_, { input }: Input<{ email: string }>, { sandbox }) {
      return {
        isOtpFlow: findAccountByEmail(sandbox, input.email)?.prefersPasscode ?? !refusalFor(input.email),
      };
    },
  },

  Mutation: {
    signInWithPassword,
    signinUserV4: signInWithPassword,

    registerUserV4(_, { input }: Input<RegisterUserV4Input>, context) {
      const { email, password } = input;
      if (findAccountByEmail(context.sandbox, email)) return authError('EMAIL_EXISTS');
      if (isWeak(password)) return authError('WEAK_PASSWORD');
      return admit(context, email, { password, prefersPasscode: false, consents: readConsents(input) });
    },

    socialSignInGoogleV4(_, { input }: Input<SocialSignInV4Input>, context) {
      if (!input.accessToken) return authError('INVALID_CREDENTIALS');
      return admit(context, GOOGLE_USER, { source: 'google' });
    },

    socialSignInAppleV4(_, { input }: Input<SocialSignInAppleV4Input>, context) {
      if (!input.idToken) return authError('INVALID_CREDENTIALS');
      const name = [input.firstName, input.lastName].filter(Boolean).join(' ') || null;
      return admit(context, APPLE_USER, { source: 'apple', name });
    },

    generateAndSendOneTimePasscodeToUser(_, { input }: Input<{ email: string }>, { sandbox }) {
      return {
        generatedOneTimePasscode: isUndeliverable(input.email)
          ? {
              status: 'error',
              error: 'OTP_GENERATION_FAILED',
              userMessage: 'We could not send a code to this address.',
            }
          : { status: 'success' },
        shouldDisplaySoftOptIn: !findAccountByEmail(sandbox, input.email),
      };
    },

    signInWithOneTimePasscode(_, { input }: Input<SignInWithOneTimePasscodeInput>, context) {
      if (input.passcode !== DEMO_PASSCODE) return authError('INVALID_CREDENTIALS', WRONG_PASSCODE_MESSAGE);
      return admit(context, input.email, { consents: readConsents(input) });
    },

    updatePreferredAuthFlow(_, { input }: Input<{ email: string; preferredAuthFlow: string }>, { sandbox }) {
      const account = findAccountByEmail(sandbox, input.email);
      if (account) account.prefersPasscode = input.preferredAuthFlow === 'OTP';
      return true;
    },

    forgotUserPassword: (_, { input }: Input<{ email: string }>) => !isUndeliverable(input.email),

    signout(_, __, context) {
      context.signOut();
      return true;
    },
  },
};
