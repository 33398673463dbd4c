import { ERROR_MESSAGE } from '@/config';
import { useSave } from '@/features/common/saving';
import { CHANGE_USER_PASSWORD_MUTATION, type ChangeUserPasswordInput } from '@/graphql';
import { fetchUser } from '@/services/current-user';
import { getRefusal, send, SessionOverError, watchSession } from '@/services/network';

type Passwords = Omit<ChangeUserPasswordInput, 'email'>;

export const useChangePassword = () =>
  useSave(
    async (knownEmail: string | null | undefined, passwords: Passwords) => {
      // The server may have been out of reach when the screen opened.
      const email = knownEmail ?? (await fetchUser({ fetchPolicy: 'network-only' }))?.user.email;
      if (!email) throw new Error('A password cannot be changed without an address');
      const hasUserLeft = watchSession();
      const change = (password: string) =>
        send(CHANGE_USER_PASSWORD_MUTATION, { input: { email, ...passwords, password } }).catch((error) => {
          throw hasUserLeft() ? new SessionOverError() : error;
        });
      await change(passwords.password).catch((error) => {
        if (error instanceof SessionOverError || getRefusal(error, CHANGE_USER_PASSWORD_MUTATION))
          throw error;
        // The server may have changed it and the answer been lost: then it knows the new one.
        return change(passwords.newPassword);
      });
    },
    {
      explain: (error) =>
        getRefusal(error, CHANGE_USER_PASSWORD_MUTATION)?.errorCode === 'WEAK_PASSWORD'
          ? ERROR_MESSAGE.PASSWORD_WEAK
          : 'We had trouble changing your password, please retry.',
    },
  );
