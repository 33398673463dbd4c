import { useRef } from 'react';

import { ERROR_MESSAGE } from '@/config';
import { useSave } from '@/features/common/saving';
import { CHANGE_USER_PASSWORD_MUTATION, type ChangeUserPasswordInput } from '@/graphql';
import { fetchUser } from '@/services/current-user';
import { getErrorKind, getRefusal, send, SessionOverError, watchSession } from '@/services/network';

type Passwords = Omit<ChangeUserPasswordInput, 'email'>;

export function useChangePassword() {
  /** The new password of the last press that had no answer. The server may hold it by now, and refuse the old one. */
  const unanswered = useRef<string>(undefined);

  return useSave(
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
          if (getErrorKind(error) !== 'refused') unanswered.current = passwords.newPassword;
          throw hasUserLeft() ? new SessionOverError() : error;
        }
      }

      try {
        await changeFrom(passwords.password);
      } catch (error) {
        const isTooWeak = getRefusal(error, CHANGE_USER_PASSWORD_MUTATION)?.errorCode === 'WEAK_PASSWORD';
        // After a plain no, a second guess would only bring the account closer to being locked.
        if (isTooWeak || error instanceof SessionOverError || unanswered.current === undefined) throw error;
        await changeFrom(unanswered.current);
      }
    },
    {
      explain: (error) =>
        getRefusal(error, CHANGE_USER_PASSWORD_MUTATION)?.errorCode === 'WEAK_PASSWORD'
          ? ERROR_MESSAGE.PASSWORD_WEAK
          : 'We had trouble changing your password, please retry.',
    },
  );
}
