import {
  navigate,
  navigationRef,
  SCREEN,
  type AuthenticationRouteParams,
  type PostAuthenticationAction,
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

export const isSignIn = ({ name }: { name: string }) =>
  name === SCREEN.AUTHENTICATION || name === SCREEN.PASSWORD_AUTH;

/** What the open sign-in screen was given. A link can open a second one above the one by password. */
export function getOpenSignIn(): AuthenticationRouteParams | undefined {
  const route: { params?: object } | undefined = navigationRef.getRootState()?.routes.findLast(isSignIn);
  return route?.params as AuthenticationRouteParams | undefined;
}

/** Opens sign-in for an errand. What it is open for already is still carried out. */
export function openSignIn(action: PostAuthenticationAction): void {
  const errand = { ...action, earlier: getOpenSignIn()?.action };
  navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', action: errand });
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
