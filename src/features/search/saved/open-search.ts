import { SearchSortOrder } from '@/config';
import { loadSearchForEditing } from '@/features/search/editing';
import type { StoredSavedSearch } from '@/features/search/labels';
import { openInTabs, SCREEN } from '@/navigation';
import {
  toMonthlyRents,
  type GeoSuggestion,
  type KeptSearchFilters,
  type RecentSearch,
  type SearchParams,
  type SearchParamsFilters,
} from '@/state/search-filters';

/** A saved or recent search in the form that requests take. Rents stay as they are stored, weekly ones too. */
export function unpackKeptFilters({ geoSuggestion: place, ...filters }: KeptSearchFilters): {
  geoSuggestion: GeoSuggestion;
  filters: SearchParamsFilters;
} {
  const { geoIdentifier = '', geoLabel = '' } = place ?? {};
  return {
    geoSuggestion: { ...place, geoIdentifier, geoLabel },
    filters: { location: { value: geoLabel, identifier: geoIdentifier }, ...filters },
  };
}

function openResults(search: StoredSavedSearch | RecentSearch, order?: Pick<SearchParams, 'sortOrder'>) {
  const { geoSuggestion, filters } = unpackKeptFilters(search.filters);
  const filterParams: SearchParams = { page: 1, filters: toMonthlyRents(filters), ...order };

  if (order) loadSearchForEditing(filterParams);
  const savedSearchId = search.kind === 'saved' ? search.id : undefined;
  openInTabs(SCREEN.SEARCH_RESULTS, { geoSuggestion, filterParams, savedSearchId });
}

/** Runs a saved or recent search again, newest homes first. The next search starts from its filters. */
export function openKeptSearch(search: StoredSavedSearch | RecentSearch): void {
  openResults(search, { sortOrder: SearchSortOrder.NEWEST_LISTINGS });
}

/** Shows a saved search's results, and leaves the stored filters and sort order as the user last set them. */
export function openSavedSearchInLastOrder(search: StoredSavedSearch): void {
  openResults(search);
}
