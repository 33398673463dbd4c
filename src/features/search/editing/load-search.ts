import { hasFiltersOf } from '@/features/search/filters';
import { setFilters, toFilterValues, updateFilter } from '@/state/search';
import type { FilterKey, SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { store } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

/**
 * Gets a search into the store, to be edited or for the next one to start from. If the store makes this search already,
 * only the section is turned, and the other section keeps the filters that were chosen for it.
 */
export function loadSearch(search: SearchParams): void {
  store.dispatch(updateFilter('section', search.filters.section));
  if (!hasFiltersOf(store.getState(), search)) store.dispatch(setFilters(search));
}

/** The same, with the filters that have changed since. The store's others stay as they are. */
export function loadChanges(search: SearchParams, changed: SearchParamsFilters): void {
  loadSearch(search);
  const before = toFilterValues(search.filters);
  const after = toFilterValues(changed);
  for (const key of Object.keys(after) as FilterKey[]) {
    if (!isDeepEqual(before[key], after[key])) store.dispatch(updateFilter(key, after[key]));
  }
}
