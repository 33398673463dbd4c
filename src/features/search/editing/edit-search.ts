import { openAbove, SCREEN, type SearchRecord, type useSearchNavigation } from '@/navigation';
import { setFilters } from '@/state/search';
import type { SearchParams } from '@/state/search-filters';
import { store } from '@/state/store';

/**
 * The filter controls edit the store, which may hold another search than the one on show: one from a
 * link, a saved search or the map lives in its route only. Call this before any of them opens.
 */
export function loadSearchForEditing(shown: SearchParams): void {
  store.dispatch(setFilters(shown));
}

/** Hands a search to the filters screen: its filters to the store, and all of it as the screen's parameters. */
export function handToFilters(search: SearchRecord): SearchRecord {
  const { geoSuggestion, filterParams } = search;
  loadSearchForEditing(filterParams);
  if (geoSuggestion.geoIdentifier === filterParams.filters.location.identifier) return search;

  // The server has found the place that was typed, and from now on that place is searched.
  const location = { identifier: geoSuggestion.geoIdentifier, value: geoSuggestion.geoLabel };
  return {
    ...search,
    isLocationFromAutocomplete: undefined,
    filterParams: { ...filterParams, filters: { ...filterParams.filters, location } },
  };
}

/** Opens the filters of the search on show, above it. */
export function openFilters(navigation: ReturnType<typeof useSearchNavigation>, search: SearchRecord): void {
  if (!navigation.isFocused()) return;
  openAbove(navigation, SCREEN.SEARCH_FILTERS, { ...handToFilters(search), skipSemanticFlow: true });
}
