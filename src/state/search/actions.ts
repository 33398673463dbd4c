import { createAction } from '@reduxjs/toolkit';

import type { SearchSortOrder } from '@/config';
import type {
  FilterEntries,
  FilterKey,
  FilterValue,
  FilterValues,
  SearchParams,
} from '@/state/search-filters';

export type SupportedSmartTag = { key: string; name: string; active: boolean };

export const filterUpdated = createAction<{ filter: FilterKey; selectedValue: FilterValue }>(
  'search/filters/UPDATE',
);

export function updateFilter<Key extends FilterKey>(filter: Key, selectedValue: FilterValues[Key]) {
  return filterUpdated({ filter, selectedValue });
}

/**
 * Loads a whole search into the filters. Its page, sort order and place are ignored. `loadSearch` does so only where it
 * has to, as this clears what the other section alone has.
 */
export const setFilters = createAction<SearchParams>('search/filters/SET_FILTERS');
/** Puts the filters back as `selectFilters` gave them. */
export const restoreFilters = createAction<FilterEntries>('search/filters/RESTORE');
export const resetForSaleFilters = createAction('search/filters/RESET_FOR_SALE');
export const resetToRentFilters = createAction('search/filters/RESET_TO_RENT');
export const resetSearch = createAction('search/RESET');

export const setSortOrder = createAction<SearchSortOrder>('search/filters/SET_SORT_ORDER');
export const setRecommendedFlag = createAction<boolean>('search/SET_RECOMMENDED_FLAG');
export const setSavedSearchId = createAction<string | null>('search/SET_SAVED_SEARCH_ID');

const withTimestamp = (smartTags: SupportedSmartTag[]) => ({ payload: { smartTags, timestamp: Date.now() } });

export const setSmartTags = createAction('search/filters/SET_SMART_TAGS', withTimestamp);
export const setSmartTagsRent = createAction('search/filters/SET_SMART_TAGS_RENT', withTimestamp);
export const clearExpiredSmartTags = createAction('search/filters/CLEAR_EXPIRED_SMART_TAGS');
export const clearExpiredSmartTagsRent = createAction('search/filters/CLEAR_EXPIRED_SMART_TAGS_RENT');
