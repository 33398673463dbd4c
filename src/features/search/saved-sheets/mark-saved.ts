import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { getNormalisedSearchURL } from '@/features/search/path';
import { navigationRef, SCREEN, type SearchRecord } from '@/navigation';
import type { SearchParamsFilters } from '@/state/search-filters';

type State = NavigationState | PartialState<NavigationState>;

/** Every route, with the key of the navigator that it belongs to. */
const routesIn = (state: State | undefined): { navigator?: string; route: State['routes'][number] }[] =>
  state?.routes.flatMap((route) => [{ navigator: state.key, route }, ...routesIn(route.state)]) ?? [];

/** The same for the list and for the map of a search. */
const nameOf = (filters: SearchParamsFilters) =>
  getNormalisedSearchURL({ page: 1, filters: { ...filters, viewType: undefined } });

/**
 * Tells the results and maps that show this search that it is a saved one. The user may have gone on from them
 * while it was saved, or have changed them: those show another search now.
 */
export function markSaved(filters: SearchParamsFilters, savedSearchId: string): void {
  const saved = nameOf(filters);
  for (const { navigator, route } of routesIn(navigationRef.getRootState())) {
    if (route.name !== SCREEN.SEARCH_RESULTS && route.name !== SCREEN.SEARCH_RESULTS_MAP_VIEW) continue;
    if (nameOf((route.params as SearchRecord).filterParams.filters) !== saved) continue;
    navigationRef.dispatch({
      ...CommonActions.setParams({ savedSearchId }),
      source: route.key,
      target: navigator,
    });
  }
}
