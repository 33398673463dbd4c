import { createSelector } from '@reduxjs/toolkit';

import { SEARCH_TYPE, type SearchType } from '@/config';
import {
  toAllFilters,
  toForSaleFilters,
  toToRentFilters,
  type FilterEntries,
  type FilterKey,
  type FilterValues,
  type SearchParams,
} from '@/state/search-filters';
import type { RootState } from '@/state/store';

import { toFilterValues } from './to-filter-values';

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

/** Where "0" means no more than "". Elsewhere it is a choice, like a studio or the keyword "0". */
const ZERO_IS_NO_CHOICE: FilterKey[] = [
  'radius',
  'minPrice',
  'maxPrice',
  'minPriceMonthly',
  'maxPriceMonthly',
];

/** A text that is the same for equal choices, also when they were made in another order. */
function toComparable(key: FilterKey, value: FilterValues[FilterKey]): string {
  if (value === '0' && ZERO_IS_NO_CHOICE.includes(key)) return '';
  return Array.isArray(value) ? [...value].sort().join() : String(value);
}

/** Whether the stored filters are still those of this search, or have been set back to them. */
export function hasFiltersOf(state: RootState, { filters }: SearchParams): boolean {
  const values = toFilterValues(filters);
  const keys = Object.keys(values) as FilterKey[];
  return keys.every((key) => {
    const { selectedValue } = state.search.filters[key];
    return toComparable(key, selectedValue) === toComparable(key, values[key]);
  });
}

/** The property features that the server can search for. None until they have loaded. */
export const selectSmartTags = (section: SearchType) => (state: RootState) =>
  section === SEARCH_TYPE.TO_RENT ? state.search.smartTagsRent : state.search.smartTags;

export const searchTypeSelector = selectFilterEntry('section');

export const forSaleFiltersSelector = createSelector([selectFilters], toForSaleFilters);
export const toRentFiltersSelector = createSelector([selectFilters], toToRentFilters);
/** @internal */
export const allFiltersSelector = createSelector([selectFilters], toAllFilters);
