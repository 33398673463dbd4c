import { CommonActions, createNavigationContainerRef, type NavigationAction } from '@react-navigation/native';

import { getCookieConsent } from '@/services/cookie-consent';

import { inTabs, type Destination, type RootRoute } from './in-tabs';
import type { RootStackParams, RouteParams } from './params';
import { SCREEN } from './screen';

/** Navigation for code that is not a screen. Until the container is ready, every call here is dropped. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Replaces the whole root stack, bottom first; the last route is shown. */
export function reset(...routes: RootRoute[]) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: routes.length - 1, routes });
}

export function isInRootStack(name: keyof RootStackParams): boolean {
  const routes = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  return routes?.some((route) => route.name === name) ?? false;
}

/**
 * Puts the home tabs in place of the splash, so that going back never ends on its spinner. If the user has not been
 * asked for consent yet, that question comes instead.
 */
export function leaveSplash() {
  if (!isInRootStack(SCREEN.SPLASH)) return;
  reset(getCookieConsent().necessary ? inTabs(SCREEN.SEARCH_HOME) : { name: SCREEN.PRIVACY });
}

function open(action: NavigationAction) {
  if (!navigationRef.isReady()) return;
  leaveSplash();
  navigationRef.dispatch(action);
}

export function navigate<Name extends keyof RootStackParams>(...[name, params]: Destination<Name>) {
  open(CommonActions.navigate(name, params));
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}
