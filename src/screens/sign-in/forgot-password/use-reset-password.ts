import { RESET_USER_PASSWORD_MUTATION } from '@/graphql';
import { client } from '@/services/network';
import { useStatus } from '@/utils/hooks';

import { toRequestState } from '../session/request-state';

export function useResetPassword() {
  const { status, updateStatus } = useStatus();

  /** Asks for a mail with a link to a new password. Never rejects. */
  async function onSubmitResetPassword(email: string): Promise<void> {
    updateStatus('in-progress');
    const result = await client
      .mutate({ mutation: RESET_USER_PASSWORD_MUTATION, variables: { input: { email } } })
      .catch(() => undefined);
    updateStatus(result?.data?.forgotUserPassword ? 'success' : 'error');
  }

  return { ...toRequestState(status), onSubmitResetPassword };
}
