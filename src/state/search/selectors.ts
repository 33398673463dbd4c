import { createSelector } from '@reduxjs/toolkit';

import { SEARCH_TYPE, type SearchType } from '@/config';
import {
  toAllFilters,
  toForSaleFilters,
  toToRentFilters,
  type FilterEntries,
  type FilterKey,
  type FilterValues,
} from '@/state/search-filters';
import type { RootState } from '@/state/store';

export const selectSearch = (state: RootState) => state.search;
export const selectFilters = (state: RootState) => state.search.filters;
export const selectSortOrder = (state: RootState) => state.search.sortOrder;
export const selectSavedSearchId = (state: RootState) => state.search.savedSearchId;

/** `useAppSelector(selectFilterEntry('radius'))` redraws its caller only when that one entry changes. */
export function selectFilterEntry<Key extends FilterKey>(key: Key) {
  return (state: RootState): FilterEntries[Key] => state.search.filters[key];
}

export function selectFilterValue<Key extends FilterKey>(key: Key) {
  return (state: RootState) => state.search.filters[key].selectedValue as FilterValues[Key];
}

/** The property features that the server can search for. None until they have loaded. */
export const selectSmartTags = (section: SearchType) => (state: RootState) =>
  section === SEARCH_TYPE.TO_RENT ? state.search.smartTagsRent : state.search.smartTags;

export const searchTypeSelector = selectFilterEntry('section');

export const forSaleFiltersSelector = createSelector([selectFilters], toForSaleFilters);
export const toRentFiltersSelector = createSelector([selectFilters], toToRentFilters);
/** @internal */
export const allFiltersSelector = createSelector([selectFilters], toAllFilters);
