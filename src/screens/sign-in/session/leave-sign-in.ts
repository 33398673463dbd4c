import { StackActions } from '@react-navigation/native';

import { inTabs, navigationRef, reset, SCREEN, type RootRoute } from '@/navigation';

const SIGN_IN_ROUTES: string[] = [SCREEN.AUTHENTICATION, SCREEN.PASSWORD_AUTH];

function findSignIn() {
  const stack = navigationRef.getRootState();
  const position = stack?.routes.findIndex(({ name }) => SIGN_IN_ROUTES.includes(name)) ?? -1;
  return stack && position >= 0 ? { stack, position } : undefined;
}

/** Replaces the whole root stack. Whoever closed the sign-in screen while its request ran stays where they are. */
export function resetTo(...routes: RootRoute[]): void {
  if (findSignIn()) reset(...routes);
}

/**
 * Closes the sign-in screen, and as many screens beneath it as asked for. It is not a plain "back":
 * while the request ran, the user may have opened the terms above the screen. False when they have
 * closed it themselves, and so want nothing more to open.
 */
export function closeSignIn({ screensBeneath = 0 } = {}): boolean {
  const signIn = findSignIn();
  if (!signIn) return false;

  const { stack, position } = signIn;
  const kept = position - screensBeneath;
  if (kept > 0)
    navigationRef.dispatch({ ...StackActions.pop(stack.routes.length - kept), target: stack.key });
  else resetTo(inTabs(SCREEN.SEARCH_HOME));
  return true;
}
