import { StackActions } from '@react-navigation/native';

import { homeRoute, navigationRef, reset, SCREEN, type ResetState } from '@/navigation';

const SIGN_IN_ROUTES: string[] = [SCREEN.AUTHENTICATION, SCREEN.PASSWORD_AUTH];

/** Replaces the whole root stack. */
export function resetTo(...routes: ResetState['routes']): void {
  reset({ index: routes.length - 1, routes });
}

/**
 * Closes the sign-in screen, and as many screens beneath it as asked for. It is not a plain "back":
 * while the request ran, the user may have opened the terms above the screen, or closed it already.
 */
export function closeSignIn({ screensBeneath = 0 } = {}): void {
  const stack = navigationRef.getRootState();
  const position = stack?.routes.findIndex(({ name }) => SIGN_IN_ROUTES.includes(name)) ?? -1;
  if (!stack || position < 0) return;

  const kept = position - screensBeneath;
  if (kept > 0)
    navigationRef.dispatch({ ...StackActions.pop(stack.routes.length - kept), target: stack.key });
  else resetTo(homeRoute());
}
