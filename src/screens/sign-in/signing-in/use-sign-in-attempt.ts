import { ERROR_MESSAGE } from '@/config';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { beginSignIn } from './begin-sign-in';
import { usePostAuthentication, type Authentication } from './use-post-authentication';

/** How a request ended. "handed-over" leaves the spinner on, for another view is about to take its place. */
export type Outcome =
  | { status: 'accepted'; authentication: Authentication }
  | { status: 'error'; message?: string; errorCode?: string }
  | { status: 'cancelled' | 'handed-over' };

/** Does what the sign-in needs. After a wait of its own it asks whether the user has begun another one. */
export type SignInRequest = (isGivenUp: () => boolean) => Promise<Outcome>;

/** What all ways of signing in share: one status, words for every failure, and what follows a success. */
export function useSignInAttempt(fallbackMessage: string = ERROR_MESSAGE.SOMETHING_WENT_WRONG) {
  const { status, message, updateStatus } = useStatus();
  const { handlePostAuthentication } = usePostAuthentication();

  const fail = (text?: string) => updateStatus('error', { message: text || fallbackMessage });

  /** Never rejects. A request that does is not reported: a server's refusal may quote the password it was sent. */
  async function attempt(request: SignInRequest): Promise<Outcome> {
    updateStatus('in-progress');
    const isGivenUp = await beginSignIn();
    const answer = await request(isGivenUp).catch((): Outcome => ({ status: 'error' }));
    // The user has begun to sign in anew, perhaps as somebody else.
    const outcome: Outcome =
      answer.status !== 'handed-over' && isGivenUp() ? { status: 'cancelled' } : answer;

    if (outcome.status === 'error') fail(outcome.message);
    else if (outcome.status === 'cancelled') updateStatus('cancelled');
    else if (outcome.status === 'accepted') {
      unfinishedSignIn.remove();
      try {
        await handlePostAuthentication(outcome.authentication);
        updateStatus('success');
      } catch (error) {
        if (isGivenUp()) {
          updateStatus('cancelled');
          return { status: 'cancelled' };
        }
        logger.captureException(error);
        fail();
      }
    }
    return outcome;
  }

  return { attempt, status, message };
}
