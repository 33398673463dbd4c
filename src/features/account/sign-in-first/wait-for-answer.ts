import { setLoading } from '@/features/common/loading-overlay';
import { isInRootStack, navigationRef, SCREEN } from '@/navigation';
import { askForSignInState, type SignInState } from '@/services/current-user';

/** An answer that comes sooner needs no spinner. */
const COVER_AFTER_MS = 500;

const getRouteKey = () => navigationRef.getCurrentRoute()?.key;

/**
 * Asks the server who the user is. The loading overlay shows that a press is being worked on, as most buttons
 * have no spinner of their own. Back closes it, and with it the answer is "dropped".
 */
export function waitForAnswer() {
  const pressedOn = getRouteKey();
  const isStillThere = () => getRouteKey() === pressedOn;
  let isCovered = false;

  /** Answers whether the user waits under the overlay, and not on another screen. */
  function cover(): boolean {
    if (!isCovered && isStillThere()) {
      isCovered = true;
      setLoading(true);
    }
    return isCovered;
  }

  const timer = setTimeout(cover, COVER_AFTER_MS);
  let stopWatching = () => {};
  const isDropped = new Promise<'dropped'>((resolve) => {
    stopWatching = navigationRef.addListener('state', () => {
      if (isCovered && !isInRootStack(SCREEN.LOADING_OVERLAY)) resolve('dropped');
    });
  });
  const answer: Promise<SignInState | 'dropped'> = Promise.race([askForSignInState(), isDropped]).finally(
    () => {
      clearTimeout(timer);
      stopWatching();
      if (isCovered) setLoading(false);
    },
  );

  return { answer, cover, isStillThere };
}
