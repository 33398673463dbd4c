import { SearchSortOrder } from '@/config';
import type { StoredSavedSearch } from '@/features/search/labels';
import { openInTabs, SCREEN, type SearchRecord } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import { setFilters } from '@/state/search';
import type { RecentSearch } from '@/state/search-filters';
import { store } from '@/state/store';

import { toSearch } from './to-search';

function openResults(
  search: StoredSavedSearch | RecentSearch,
  params: Pick<SearchRecord, 'filterParams' | 'isFromAlert'>,
) {
  const { geoSuggestion } = toSearch(search);
  const savedSearchId = search.kind === 'saved' ? search.id : undefined;
  openInTabs(SCREEN.SEARCH_RESULTS, { key: randomUUID(), geoSuggestion, savedSearchId, ...params });
}

/** Runs a saved or recent search again, newest homes first. The next search starts from its filters. */
export function openKeptSearch(search: StoredSavedSearch | RecentSearch): void {
  const { filters } = toSearch(search);
  const filterParams = { page: 1, filters, sortOrder: SearchSortOrder.NEWEST_LISTINGS };
  store.dispatch(setFilters(filterParams));
  openResults(search, { filterParams });
}

/** For an alert: shows a saved search's results, and leaves the stored filters and sort order as the user last set them. */
export function openSavedSearchInLastOrder(search: StoredSavedSearch): void {
  openResults(search, { filterParams: { page: 1, filters: toSearch(search).filters }, isFromAlert: true });
}
