import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';

import { inTabs, SCREEN, type RootRoute, type RouteParams } from '@/navigation';
import { LAUNCH_ADDRESS } from '@/platform/system/launch-address';

import { addressOf, routesOf } from './route-address';

/** The routes that the browser's first address asks for; nothing when the app was started like its icon. */
export function getLaunchRoutes(): RootRoute[] | undefined {
  return LAUNCH_ADDRESS === undefined ? undefined : routesOf(LAUNCH_ADDRESS);
}

const STARTING: string[] = [SCREEN.SPLASH, SCREEN.NETWORK_ISSUE_SCREEN, SCREEN.FORCE_UPDATE];

/** Keeps the browser's address and history in step with navigation. Links on Android take another road. */
export const linking: LinkingOptions<RouteParams> = {
  enabled: LAUNCH_ADDRESS !== undefined,
  prefixes: [],
  getStateFromPath: (address) => ({ routes: routesOf(address) ?? [inTabs(SCREEN.SEARCH_HOME)] }),
  getPathFromState: (state) => {
    const route = findFocusedRoute(state);
    // The first address stays while the app starts, so that a reload meanwhile does not lose it.
    if (!route || STARTING.includes(route.name)) return LAUNCH_ADDRESS ?? '/';
    return addressOf(route);
  },
};
