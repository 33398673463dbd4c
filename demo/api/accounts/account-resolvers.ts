import type {
  ChangeUserEmailInput,
  ChangeUserPasswordInput,
  ConsentInput,
  RevokeAppleTokenInput,
  VerifyChangedUserEmailInput,
} from '@/graphql';

import { DEMO_PASSCODE, type Account } from '../../world/accounts';
import { requireAccount, type Input, type Resolvers } from '../context';
import { findAccountByEmail, normaliseEmail } from '../sessions';
import { authError, isWeak, sendPasscode, WRONG_PASSCODE_MESSAGE } from './credentials';
import { readConsents } from './consents';
import { presentUser } from './present-user';

const failure = (errorCode: string, errorMessage?: string) => ({ success: false, errorCode, errorMessage });

export const accountResolvers: Resolvers = {
  Query: {
    user: (_, __, { account }) => presentUser(account),
  },

  Mutation: {
    // Needs no session: a user whose password is too weak must change it before signing in.
    changeUserPassword(_, { input }: Input<ChangeUserPasswordInput>, { sandbox }) {
      const account = findAccountByEmail(sandbox, input.email);
      if (account?.password !== input.password) return authError('INVALID_CREDENTIALS');
      if (input.newPassword !== input.newPasswordConfirm) return authError('PASSWORDS_DO_NOT_MATCH');
      if (isWeak(input.newPassword)) return authError('WEAK_PASSWORD');
      account.password = input.newPassword;
      return { __typename: 'AuthActionSuccess', code: 'PASSWORD_CHANGED' };
    },

    changeUserEmail(_, { input }: Input<ChangeUserEmailInput>, context) {
      if (requireAccount(context).email === normaliseEmail(input.newEmail))
        return failure('EMAIL_IS_UNCHANGED');
      return sendPasscode(context.sandbox, input.newEmail)
        ? { success: true }
        : failure('FAILED_TO_SEND_OTP');
    },

    verifyChangedUserEmail(_, { input }: Input<VerifyChangedUserEmailInput>, context) {
      const account = requireAccount(context);
      if (!input.passcode) return failure('PASSCODE_MISSING', 'Enter the code that we sent you.');
      if (input.passcode !== DEMO_PASSCODE) return failure('OTP_VERIFICATION_FAILED', WRONG_PASSCODE_MESSAGE);
      if (findAccountByEmail(context.sandbox, input.newEmail)) {
        return failure('UPDATE_USER_FAILED', 'This address already belongs to an account.');
      }
      account.email = normaliseEmail(input.newEmail);
      return { success: true };
    },

    revokeAppleToken: (_, { input }: Input<RevokeAppleTokenInput>) => input.authorizationCode !== '',

    updateUserProfile(_, { input }: Input<Account['situation']>, context) {
      return Object.assign(requireAccount(context).situation, input);
    },

    updateUserConsents(_, { input }: Input<{ consents: ConsentInput[] }>, context) {
      const { consents } = requireAccount(context);
      readConsents(input.consents).forEach((agreed, topic) => consents.set(topic, agreed));
      return true;
    },

    // No query reads these back, so there is nothing to keep.
    updateUnregisteredUserConsents: () => true,
  },
};
