import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef, type SearchRecord } from '@/navigation';
import type { SearchParamsFilters } from '@/state/search-filters';

type State = NavigationState | PartialState<NavigationState>;

/** Every route, with the key of the navigator that it belongs to. */
const routesIn = (state: State | undefined): { navigator?: string; route: State['routes'][number] }[] =>
  state?.routes.flatMap((route) => [{ navigator: state.key, route }, ...routesIn(route.state)]) ?? [];

function setSavedSearchId(isMeant: (search: Partial<SearchRecord>) => boolean, savedSearchId?: string) {
  for (const { navigator, route } of routesIn(navigationRef.getRootState())) {
    if (!isMeant(route.params ?? {})) continue;
    navigationRef.dispatch({
      ...CommonActions.setParams({ savedSearchId }),
      source: route.key,
      target: navigator,
    });
  }
}

/**
 * Tells the screens of a search which saved search it is from now on. By then the user may have gone on from them, or
 * have changed them. A search hands on the very same filters and never changes them in place, so those that still hold
 * them show it, be it as a list or a map.
 */
export const markSaved = (filters: SearchParamsFilters, savedSearchId: string): void =>
  setSavedSearchId(({ filterParams }) => filterParams?.filters === filters, savedSearchId);

/** For a deleted search. No screen may stand for it any more, whatever the server gives its id to. */
export const forgetSaved = (savedSearchId: string): void =>
  setSavedSearchId((search) => search.savedSearchId === savedSearchId);
