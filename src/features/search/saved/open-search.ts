import { SearchSortOrder } from '@/config';
import { loadSearch } from '@/features/search/editing';
import type { StoredSavedSearch } from '@/features/search/labels';
import { getSearchOnShow } from '@/features/search/on-show';
import { openAboveInTabs, openInTabs, SCREEN, type SearchRecord } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import type { RecentSearch } from '@/state/search-filters';

import { toSearch } from './to-search';

const toRecord = (
  search: StoredSavedSearch | RecentSearch,
  filterParams: SearchRecord['filterParams'],
): SearchRecord => ({
  key: randomUUID(),
  geoSuggestion: toSearch(search).geoSuggestion,
  filterParams,
  savedSearchId: search.kind === 'saved' ? search.id : undefined,
});

/** Runs a saved or recent search again, newest homes first. The next search starts from its filters. */
export function openKeptSearch(search: StoredSavedSearch | RecentSearch): void {
  const { filters } = toSearch(search);
  const filterParams = { page: 1, filters, sortOrder: SearchSortOrder.NEWEST_LISTINGS };
  loadSearch(filterParams);
  openInTabs(SCREEN.SEARCH_RESULTS, toRecord(search, filterParams));
}

/**
 * For an alert: shows a saved search's results, and leaves the stored filters and sort order as the user last set them.
 * Back returns to the user's own search. The results of an earlier alert make way, or they would pile up, unless the user
 * has changed their search and so made it their own.
 */
export function openSavedSearchInLastOrder(search: StoredSavedSearch): void {
  const record = toRecord(search, { page: 1, filters: toSearch(search).filters });
  const shown = getSearchOnShow();
  const open = shown?.isFromAlert && shown.savedSearchId ? openInTabs : openAboveInTabs;
  open(SCREEN.SEARCH_RESULTS, { ...record, isFromAlert: true });
}
