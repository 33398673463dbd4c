import { openSheet } from '@/design-system/sheet';
import { isArriving } from '@/features/common/arrival';
import { navigationRef, SCREEN } from '@/navigation';

import { getRecord, type Route } from './record';

const getRoute = (): Route | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** A screen, and what it is about. */
export const getWhereabouts = (route: Route | undefined) =>
  route && { key: route.key, record: getRecord(route) };

export function isOnShow(whereabouts: ReturnType<typeof getWhereabouts>): boolean {
  const current = getWhereabouts(getRoute());
  return current?.key === whereabouts?.key && current?.record === whereabouts?.record;
}

/**
 * For functions that put something on the screen after a wait; a component has `useWhereabouts`. Call it before the
 * wait: it returns a function that tells whether the user still sees the same screen, record and sheet. That is also
 * false while a newer link or push is about to open its screen.
 */
export function rememberWhereabouts(): () => boolean {
  const route = getRoute();
  const whereabouts = getWhereabouts(route);
  const sheet = openSheet.current;

  return () => {
    // The splash leads home by itself.
    const isFirstScreen = route?.name === SCREEN.SPLASH && getRoute()?.name === SCREEN.SEARCH_HOME;
    return !isArriving() && openSheet.current === sheet && (isFirstScreen || isOnShow(whereabouts));
  };
}
