import { getNormalisedSearchURL } from '@/features/search/path';
import { unpackKeptFilters } from '@/features/search/saved';
import { randomUUID } from '@/platform/system/crypto';
import type { KeptSearchFilters, SearchParamsFilters } from '@/state/search-filters';
import { store } from '@/state/store';
import { addRecentSearch, getRecentSearches } from '@/state/user';

const getPath = (kept: KeptSearchFilters) =>
  getNormalisedSearchURL({ page: 1, filters: unpackKeptFilters(kept).filters });

/** Puts a search among the recent ones, where those from a link, the map or the chips are missing. */
export function rememberSearch({ location, viewType: _viewType, ...fields }: SearchParamsFilters): void {
  const geoSuggestion = { geoIdentifier: location.identifier, geoLabel: location.value };
  const filters = { ...fields, category: fields.category ?? 'residential', geoSuggestion };
  const path = getPath(filters);
  if (getRecentSearches(store.getState()).some((recent) => getPath(recent.filters) === path)) return;

  store.dispatch(addRecentSearch({ kind: 'recent', id: randomUUID(), filters }));
}
