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
import { authError, isWeak, sendMail, sendPasscode, WRONG_PASSCODE_MESSAGE } from './credentials';
import { readConsents } from './consents';
import { presentUser } from './present-user';

/** The browser's account picker puts the chosen address in the token. A phone's real token names nobody. */
const googleUserOf = (token: string) => /^demo:(.+)$/.exec(token)?.[1] ?? 'newcomer@example.com';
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
function readNamedConsents({ consents }: Pick<RegisterUserV4Input, 'consents'>) {
  const answers = consents?.map(({ consentName, consentGiven }) => ({
    id: Number(consentName.split('.').at(-1)),
    agreed: consentGiven,
  }));
  return readConsents(answers ?? []);
}

function signInWithPassword(_: unknown, { input }: Input<SignInWithPasswordInput>, context: SessionContext) {
  const account = findAccountByEmail(context.sandbox, input.email);
  if (account?.passwordRefusal) return authError(account.passwordRefusal);
  if (account?.password !== input.password) return authError('INVALID_CREDENTIALS');
  return isWeak(input.password) ? authError('WEAK_PASSWORD') : admit(context, input.email);
}

export const signInResolvers: Resolvers = {
  Query: {
    authConfig(_, { input }: Input<{ email: string }>, { sandbox }) {
      return { isOtpFlow: findAccountByEmail(sandbox, input.email)?.prefersPasscode ?? true };
    },
  },

  Mutation: {
    signInWithPassword,
    signinUserV4: signInWithPassword,

    registerUserV4(_, { input }: Input<RegisterUserV4Input>, context) {
      const { email, password } = input;
      if (findAccountByEmail(context.sandbox, email)) return authError('EMAIL_EXISTS');
      if (isWeak(password)) return authError('WEAK_PASSWORD');
      return admit(context, email, { password, prefersPasscode: false, consents: readNamedConsents(input) });
    },

    socialSignInGoogleV4(_, { input }: Input<SocialSignInV4Input>, context) {
      if (!input.accessToken) return authError('INVALID_CREDENTIALS');
      return admit(context, googleUserOf(input.accessToken), { source: 'google' });
    },

    socialSignInAppleV4(_, { input }: Input<SocialSignInAppleV4Input>, context) {
      if (!input.idToken) return authError('INVALID_CREDENTIALS');
      const name = [input.firstName, input.lastName].filter(Boolean).join(' ') || null;
      return admit(context, APPLE_USER, { source: 'apple', name });
    },

    generateAndSendOneTimePasscodeToUser(_, { input }: Input<{ email: string }>, { sandbox }) {
      return {
        generatedOneTimePasscode: sendPasscode(sandbox, input.email)
          ? { status: 'success' }
          : {
              status: 'error',
              error: 'OTP_GENERATION_FAILED',
              userMessage: 'We could not send a code to this address.',
            },
        shouldDisplaySoftOptIn: !findAccountByEmail(sandbox, input.email),
      };
    },

    signInWithOneTimePasscode(_, { input }: Input<SignInWithOneTimePasscodeInput>, context) {
      if (input.passcode !== DEMO_PASSCODE) return authError('INVALID_CREDENTIALS', WRONG_PASSCODE_MESSAGE);
      return admit(context, input.email, { consents: readNamedConsents(input) });
    },

    updatePreferredAuthFlow(_, { input }: Input<{ email: string; preferredAuthFlow: string }>, { sandbox }) {
      const account = findAccountByEmail(sandbox, input.email);
      if (account) account.prefersPasscode = input.preferredAuthFlow === 'OTP';
      return true;
    },

    forgotUserPassword: (_, { input }: Input<{ email: string }>, { sandbox }) =>
      sendMail(sandbox, input.email, 'Reset your Quarvo password'),

    signout(_, __, context) {
      context.signOut();
      return true;
    },
  },
};
