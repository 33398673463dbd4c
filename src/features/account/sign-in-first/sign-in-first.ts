import { notifyFailure } from '@/design-system/toast';
import { navigate, SCREEN, type PostAuthenticationAction } from '@/navigation';
import { getSignInState, type SignInState } from '@/services/current-user';

import { waitForAnswer } from './wait-for-answer';

type Errand = {
  /** What a signed-out user takes up again after the sign-in. */
  action: PostAuthenticationAction;
  /** What needs the user. It is done wherever they have gone by then. */
  run?: () => unknown;
  /** What this puts on the screen. Whoever has gone to another one meanwhile is left in peace. */
  show?: () => void;
};

/** The errand that will put something on the screen, once the server has answered. */
let opening: ReturnType<typeof waitForAnswer> | undefined;

/**
 * The way to do anything that needs a user. Signed in, it happens at once; signed out, sign-in opens. Where
 * nothing is known of the user yet it waits for the server, and tells a failure. Answers what it found, which
 * is nothing when the user no longer wants to wait.
 */
export async function signInFirst({ action, run, show }: Errand): Promise<SignInState> {
  let state = getSignInState();
  let isStillThere = true;
  if (state === 'unknown') {
    // What the second press shows would take the place of what the first one is about to.
    if (show && opening?.cover()) return 'unknown';

    const wait = waitForAnswer();
    if (show) opening = wait;
    const answer = await wait.answer;
    if (opening === wait) opening = undefined;
    if (answer === 'dropped') return 'unknown';
    state = answer;
    isStillThere = wait.isStillThere();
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
