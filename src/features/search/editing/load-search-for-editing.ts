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
