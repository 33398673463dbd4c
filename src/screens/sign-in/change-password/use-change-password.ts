import { ERROR_MESSAGE } from '@/config';
import { useSave } from '@/features/common/saving';
import { CHANGE_USER_PASSWORD_MUTATION, type ChangeUserPasswordInput } from '@/graphql';
import { fetchUser } from '@/services/current-user';
import { getRefusal, send, SessionOverError, watchSession } from '@/services/network';

type Passwords = Omit<ChangeUserPasswordInput, 'email'>;

export const useChangePassword = () =>
  useSave(
    async (knownEmail: string | null | undefined, passwords: Passwords) => {
      let email = knownEmail;
      if (email == null) {
        // The server may have been out of reach when the screen opened.
        const answer = await fetchUser({ fetchPolicy: 'network-only' });
        email = answer?.user.email;
      }
      if (!email) throw new Error('A password cannot be changed without an address');

      const input = { ...passwords, email };
      const hasUserLeft = watchSession();
      async function changeFrom(currentPassword: string) {
        try {
          await send(CHANGE_USER_PASSWORD_MUTATION, { input: { ...input, password: currentPassword } });
        } catch (error) {
          throw hasUserLeft() ? new SessionOverError() : error;
        }
      }

      try {
        await changeFrom(passwords.password);
      } catch (error) {
        const isTooWeak = getRefusal(error, CHANGE_USER_PASSWORD_MUTATION)?.errorCode === 'WEAK_PASSWORD';
        if (isTooWeak || error instanceof SessionOverError) throw error;
        // This press or an earlier one may have changed it and the answer been lost: then the new password is the
        // current one, and the server refuses the old.
        await changeFrom(passwords.newPassword);
      }
    },
    {
      explain: (error) =>
        getRefusal(error, CHANGE_USER_PASSWORD_MUTATION)?.errorCode === 'WEAK_PASSWORD'
          ? ERROR_MESSAGE.PASSWORD_WEAK
          : 'We had trouble changing your password, please retry.',
    },
  );
