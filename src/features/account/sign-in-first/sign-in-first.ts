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

function getWaitingErrand(): PostAuthenticationAction | undefined {
  const route = navigationRef.getCurrentRoute();
  if (route?.name !== SCREEN.AUTHENTICATION) return undefined;
  return (route.params as RootStackParams[typeof SCREEN.AUTHENTICATION]).action;
}

/**
 * The way to do anything that needs a user. Signed in, it happens at once; signed out, sign-in opens. Answers whether
 * there was a user, once the errand is done.
 */
export async function signInFirst({ action, run, show }: Errand): Promise<boolean> {
  if (!isSignedIn()) {
    const errand = { ...action, earlier: getWaitingErrand() };
    navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', action: errand });
    return false;
  }
  const errand = run?.();
  show?.();
  await errand;
  return true;
}
