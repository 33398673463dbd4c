import {
  navigate,
  navigationRef,
  SCREEN,
  type PostAuthenticationAction,
  type RootStackParams,
} from '@/navigation';
import { isSignedIn } from '@/services/current-user';

type Errand = {
  /** What a signed-out user takes up again after the sign-in. */
  action: PostAuthenticationAction;
  /** What needs the user. */
  run?: () => unknown;
  /** What this puts on the screen. */
  show?: () => void;
};

/** Opens sign-in. One that is open already takes up the new errand, and still carries out the one that it had. */
export function openSignIn(action: PostAuthenticationAction): void {
  const open = navigationRef.getRootState()?.routes.findLast(({ name }) => name === SCREEN.AUTHENTICATION);
  const earlier = (open?.params as RootStackParams[typeof SCREEN.AUTHENTICATION] | undefined)?.action;
  navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', action: { ...action, earlier } });
}

/**
 * The way to do anything that needs a user. Signed in, it happens at once; signed out, sign-in opens. Answers whether
 * there was a user, once the errand is done.
 */
export async function signInFirst({ action, run, show }: Errand): Promise<boolean> {
  if (!isSignedIn()) {
    openSignIn(action);
    return false;
  }
  const errand = run?.();
  show?.();
  await errand;
  return true;
}
