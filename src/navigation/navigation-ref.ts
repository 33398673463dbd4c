import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { homeRoute } from './home';
import type { RootStackParams, RouteParams } from './params';
import { SCREEN, type RouteName } from './screen';

/** Navigation for code that is not a screen. Until the container is ready, every call here is dropped. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export type ResetState = PartialState<NavigationState>;

export type Destination<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

export function reset(state: ResetState) {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
}

export function isInRootStack(name: keyof RootStackParams): boolean {
  const routes = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  return routes?.some((route) => route.name === name) ?? false;
}

/** Puts the home tabs in place of the splash, so that going back never ends on its spinner. */
export function leaveSplash() {
  if (isInRootStack(SCREEN.SPLASH)) reset({ index: 0, routes: [homeRoute()] });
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
