import { coverApp } from '@/features/common/loading-overlay';
import { rememberWhereabouts } from '@/features/common/whereabouts';
import { navigationRef } from '@/navigation';
import { askForSignInState, type SignInState } from '@/services/current-user';

/** An answer that comes sooner needs no spinner. */
const COVER_AFTER_MS = 500;

/**
 * Asks the server who the user is. The loading overlay shows that a press is being worked on, as most buttons
 * have no spinner of their own. Back closes it, and with it the answer is "dropped". A link that opens meanwhile
 * takes the user elsewhere, and the answer is then still wanted.
 */
export function waitForAnswer() {
  const isStillThere = rememberWhereabouts();
  let drop = () => {};
  const isDropped = new Promise<'dropped'>((resolve) => (drop = () => resolve('dropped')));
  let uncover: (() => void) | undefined;

  /** Answers whether the user waits under the overlay, and not on another screen. */
  function cover(): boolean {
    if (!isStillThere()) return false;
    uncover ??= coverApp(drop);
    return true;
  }

  function endCover() {
    uncover?.();
    uncover = undefined;
  }

  const timer = setTimeout(cover, COVER_AFTER_MS);
  const stopWatching = navigationRef.addListener('state', () => {
    if (!isStillThere()) endCover();
  });
  const answer: Promise<SignInState | 'dropped'> = Promise.race([askForSignInState(), isDropped]).finally(
    () => {
      clearTimeout(timer);
      stopWatching();
      endCover();
    },
  );

  return { answer, cover, isStillThere };
}
