import { useSave } from '@/features/common/saving';
import { RESET_USER_PASSWORD_MUTATION } from '@/graphql';
import { send } from '@/services/network';

/** Asks for a mail with a link to a new password. */
export const useResetPassword = () =>
  useSave((email: string) => send(RESET_USER_PASSWORD_MUTATION, { input: { email } }), {
    explain: () => 'We had trouble sending you the reset password email, please retry.',
  });
