import { StackActions } from '@react-navigation/native';

import {
  inTabs,
  navigationRef,
  reset,
  SCREEN,
  type PostAuthenticationAction,
  type RootRoute,
  type RootStackParams,
} from '@/navigation';

type Route = { name: string; params?: object };

const isSignIn = ({ name }: Route) => name === SCREEN.AUTHENTICATION || name === SCREEN.PASSWORD_AUTH;

const isConsentFor = (uprn: string) => (route: Route) =>
  route.name === SCREEN.PROPERTY_CONSENT_PREFERENCES &&
  (route.params as RootStackParams[typeof SCREEN.PROPERTY_CONSENT_PREFERENCES]).property.uprn === uprn;

function find(isSought: (route: Route) => boolean) {
  const stack = navigationRef.getRootState();
  const position = stack?.routes.findIndex(isSought) ?? -1;
  return stack && position >= 0 ? { stack, position } : undefined;
}

type Found = ReturnType<typeof find>;

/**
 * Not a plain "back": while the request ran, the user may have opened the terms above the screen. False when
 * they have left it themselves, and so want nothing more to open.
 */
function close(found: Found): boolean {
  if (!found) return false;
  const { stack, position } = found;
  if (position > 0)
    navigationRef.dispatch({ ...StackActions.pop(stack.routes.length - position), target: stack.key });
  else reset(inTabs(SCREEN.SEARCH_HOME));
  return true;
}

export const closeSignIn = () => close(find(isSignIn));

/**
 * What the user wants to do once they are signed in. They may have closed the screen that asked for the given errand
 * meanwhile, and have been asked again for another one.
 */
export function findNewestErrand(
  given: PostAuthenticationAction | undefined,
): PostAuthenticationAction | undefined {
  // A link that needs a user opens sign-in also above the one by password.
  const newest: Route | undefined = navigationRef.getRootState()?.routes.findLast(isSignIn);
  return newest ? (newest.params as RootStackParams[typeof SCREEN.AUTHENTICATION]).action : given;
}

/** Replaces the whole root stack, unless the user closed the sign-in screen while its request ran. */
export const resetTo = (...routes: RootRoute[]) => find(isSignIn) && reset(...routes);

/** The same for who is not to see what another user has left open, and may have gone back to it meanwhile. */
export const leaveOthers = (...to: RootRoute[]) => find(({ name }) => name !== SCREEN.TABS) && reset(...to);

/**
 * Closes the consent screen that led to the sign-in, or puts `next` in place of everything. Its choices are stored by
 * now, so it closes also if the user has gone back to it meanwhile.
 */
export function leaveConsent(uprn: string, next?: RootRoute): boolean {
  const found = find(isConsentFor(uprn)) ?? find(isSignIn);
  if (!found || !next) return close(found);
  reset(next);
  return true;
}
