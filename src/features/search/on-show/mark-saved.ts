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

const typedFilters = new WeakMap<SearchParamsFilters, SearchParamsFilters>();

/** For results of a typed place. Their list keeps what was typed, and their map gets the place that the server found. */
export const linkToTyped = (found: SearchParamsFilters, typed: SearchParamsFilters) =>
  void typedFilters.set(found, typed);

const getTyped = (filters: SearchParamsFilters) => typedFilters.get(filters) ?? filters;

/**
 * Tells the screens of a search which saved search it is from now on. By then the user may have gone on from them, or
 * have changed them. A search hands on the very same filters and never changes them in place, so those that still hold
 * them show it, be it as a list or a map.
 */
export function markSaved(filters: SearchParamsFilters, savedSearchId: string): void {
  const isMeant = ({ filterParams }: Partial<SearchRecord>) =>
    filterParams !== undefined && getTyped(filterParams.filters) === getTyped(filters);
  setSavedSearchId(isMeant, savedSearchId);
}

/** For a deleted search. No screen may stand for it any more, whatever the server gives its id to. */
export const forgetSaved = (savedSearchId: string): void =>
  setSavedSearchId((search) => search.savedSearchId === savedSearchId);
