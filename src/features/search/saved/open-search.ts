import { SearchSortOrder } from '@/config';
import type { StoredSavedSearch } from '@/features/search/labels';
import { openInTabs, SCREEN } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import { setFilters } from '@/state/search';
import type { RecentSearch, SearchParams } from '@/state/search-filters';
import { store } from '@/state/store';

import { toSearch } from './to-search';

function openResults(search: StoredSavedSearch | RecentSearch, order?: Pick<SearchParams, 'sortOrder'>) {
  const { geoSuggestion, filters } = toSearch(search);
  const filterParams: SearchParams = { page: 1, filters, ...order };

  if (order) store.dispatch(setFilters(filterParams));
  const savedSearchId = search.kind === 'saved' ? search.id : undefined;
  openInTabs(SCREEN.SEARCH_RESULTS, { key: randomUUID(), geoSuggestion, filterParams, savedSearchId });
}

/** Runs a saved or recent search again, newest homes first. The next search starts from its filters. */
export function openKeptSearch(search: StoredSavedSearch | RecentSearch): void {
  openResults(search, { sortOrder: SearchSortOrder.NEWEST_LISTINGS });
}

/** Shows a saved search's results, and leaves the stored filters and sort order as the user last set them. */
export function openSavedSearchInLastOrder(search: StoredSavedSearch): void {
  openResults(search);
}
