import { notifyFailure } from '@/design-system/toast';
import { navigate, navigationRef, SCREEN, type PostAuthenticationAction } from '@/navigation';
import { askForSignInState, getSignInState, type SignInState } from '@/services/current-user';

type Errand = {
  /** What a signed-out user takes up again after the sign-in. */
  action: PostAuthenticationAction;
  /** What needs the user. It is done wherever they have gone by then. */
  run?: () => unknown;
  /** What this puts on the screen. Whoever has gone to another one meanwhile is left in peace. */
  show?: () => void;
};

/**
 * The way to do anything that needs a user. Signed in, it happens at once; signed out, sign-in opens. Where
 * nothing is known of the user yet it waits for the server, and tells a failure. Answers what it found.
 */
export async function signInFirst({ action, run, show }: Errand): Promise<SignInState> {
  let state = getSignInState();
  let isStillThere = true;
  if (state === 'unknown') {
    const pressedOn = navigationRef.getCurrentRoute()?.key;
    state = await askForSignInState();
    isStillThere = navigationRef.getCurrentRoute()?.key === pressedOn;
  }

  if (state === 'unknown') {
    notifyFailure();
  } else if (state === 'in') {
    const errand = run?.();
    if (isStillThere) show?.();
    await errand;
  } else if (isStillThere) {
    navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', action });
  }
  return state;
}
