import { CHANGE_USER_PASSWORD_MUTATION, type ChangeUserPasswordInput } from '@/graphql';
import { fetchUser } from '@/services/current-user';
import { client } from '@/services/network';
import { useStatus } from '@/utils/hooks';

import { toRequestState } from '../session/request-state';

export function useChangePassword() {
  const { status, message: errorCode = '', updateStatus } = useStatus();

  /** Never rejects. Without an address nothing is sent, and that counts as a failure. */
  async function onSubmitChangePassword(
    knownEmail: string | null | undefined,
    passwords: Omit<ChangeUserPasswordInput, 'email'>,
  ): Promise<void> {
    updateStatus('in-progress');
    // The server may have been out of reach when the screen opened.
    const email = knownEmail ?? (await fetchUser().catch(() => undefined))?.user.email;
    if (!email) return updateStatus('error');

    const result = await client
      .mutate({ mutation: CHANGE_USER_PASSWORD_MUTATION, variables: { input: { email, ...passwords } } })
      .catch(() => undefined);

    const answer = result?.data?.changeUserPassword;
    if (answer && answer.__typename !== 'AuthError') updateStatus('success');
    else updateStatus('error', { message: answer?.errorCode });
  }

  return { ...toRequestState(status), errorCode, onSubmitChangePassword };
}
