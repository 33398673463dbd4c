/*
 * Holds the state of the listing search: its filters, sort order, saved search and the smart tags
 * of each section. Single edits change one entry through an Immer draft, whereas loading a search
 * rebuilds the whole filter map and may adjust the sort order along with it. Resets point entries
 * back to the shared objects in `filtersOptions`.
 */
import { createReducer, original } from '@reduxjs/toolkit';

import { SearchSortOrder } from '@/config';
import {
  filtersOptions,
  FOR_SALE_FIELDS,
  TO_RENT_FIELDS,
  type FilterEntries,
  type FilterEntry,
  type FilterKey,
  type FilterValues,
} from '@/state/search-filters';
import { isDeepEqual } from '@/utils/equal';

import {
  clearExpiredSmartTags,
  clearExpiredSmartTagsRent,
  filterUpdated,
  resetForSaleFilters,
  resetSearch,
  resetToRentFilters,
  restoreFilters,
  setFilters,
  setRecommendedFlag,
  setSavedSearchId,
  setSmartTags,
  setSmartTagsRent,
  setSortOrder,
  type SupportedSmartTag,
} from './actions';
import { toFilterValues } from './to-filter-values';

export type SearchState = {
  filters: FilterEntries;
  /** Whether the results header has been shown before. */
  recommendedPlusBoostFlag: boolean;
  sortOrder: SearchSortOrder;
  /** The saved search that the shown results belong to. */
  savedSearchId: string | null;
  smartTags: SupportedSmartTag[];
  /**
   * Set and cleared together with its list; null goes with an empty one. The time comes from the
   * action creator, which keeps the reducer free of clock reads.
   */
  smartTagsTimestamp: number | null;
  smartTagsRent: SupportedSmartTag[];
  smartTagsRentTimestamp: number | null;
};

/**
 * The spread copies only the outer map, so each entry is the very object that `filtersOptions`
 * holds. Immer's drafts keep edits from reaching those shared defaults.
 */
export const initialState: SearchState = {
  filters: { ...filtersOptions },
  recommendedPlusBoostFlag: false,
  sortOrder: SearchSortOrder.RECOMMENDED,
  savedSearchId: null,
  smartTags: [],
  smartTagsTimestamp: null,
  smartTagsRent: [],
  smartTagsRentTimestamp: null,
};

/** Ideal features bring their own order with them, unless the user has picked another. */
function followIdealFeatures(sortOrder: SearchSortOrder, had: boolean, has: boolean): SearchSortOrder {
  // Loading a search with features turns `RECOMMENDED` into `BEST_MATCH`, and loading one without
  // them later turns it back. Any other order stays, as does the present one when features were
  // there both before and after.
  if (!had && has && sortOrder === SearchSortOrder.RECOMMENDED) return SearchSortOrder.BEST_MATCH;
  if (had && !has && sortOrder === SearchSortOrder.BEST_MATCH) return SearchSortOrder.RECOMMENDED;
  return sortOrder;
}

/** An entry that keeps its value stays the same record, and what shows it is not redrawn. */
function loadValues(entries: FilterEntries, values: FilterValues): FilterEntries {
  // The result has just the keys found in `values`, so an entry that `values` lacks, such as a
  // stored `geoSuggestion`, is dropped.
  const keys = Object.keys(values) as FilterKey[];
  const loaded = keys.map((key) => {
    const selectedValue = values[key];
    const entry = entries[key];
    return [key, isDeepEqual(entry.selectedValue, selectedValue) ? entry : { ...entry, selectedValue }];
  });
  return Object.fromEntries(loaded);
}

function resetEntries(entries: Record<FilterKey, FilterEntry>, fields: Record<string, FilterKey>): void {
  // Entries outside the table stay as they are. `section` and `semanticKeywords` are in neither
  // table, so they survive both resets, while shared fields such as `radius` are cleared by either
  // one.
  for (const key of Object.values(fields)) entries[key] = filtersOptions[key];
}

export const searchReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(filterUpdated, (state, { payload }) => {
      // Widened to the general entry type, since the payload does not tie its value to its key.
      // `updateFilter` is where the compiler checks that pair.
      const entry: FilterEntry = state.filters[payload.filter];
      entry.selectedValue = payload.selectedValue;
    })
    .addCase(setFilters, (state, { payload }) => {
      const values = toFilterValues(payload.filters);
      // Drafts would copy every option list, within the very press that opens the filters.
      const { filters } = original(state) ?? state;
      // Must be read before `state.filters` is replaced, because the sort order depends on whether
      // features were there before and are there now.
      const hadFeatures = filters.semanticKeywords.selectedValue.length > 0;

      state.sortOrder = followIdealFeatures(state.sortOrder, hadFeatures, values.semanticKeywords.length > 0);
      state.filters = loadValues(filters, values);
    })
    .addCase(restoreFilters, (state, { payload }) => {
      state.filters = payload;
    })
    .addCase(resetForSaleFilters, (state) => resetEntries(state.filters, FOR_SALE_FIELDS))
    .addCase(resetToRentFilters, (state) => resetEntries(state.filters, TO_RENT_FIELDS))
    .addCase(resetSearch, () => initialState)
    .addCase(setSortOrder, (state, { payload }) => {
      state.sortOrder = payload;
    })
    .addCase(setRecommendedFlag, (state, { payload }) => {
      state.recommendedPlusBoostFlag = payload;
    })
    .addCase(setSavedSearchId, (state, { payload }) => {
      state.savedSearchId = payload;
    })
    .addCase(setSmartTags, (state, { payload }) => {
      state.smartTags = payload.smartTags;
      state.smartTagsTimestamp = payload.timestamp;
    })
    .addCase(setSmartTagsRent, (state, { payload }) => {
      state.smartTagsRent = payload.smartTags;
      state.smartTagsRentTimestamp = payload.timestamp;
    })
    .addCase(clearExpiredSmartTags, (state) => {
      // No age is checked here: the action clears the tags whenever it is dispatched, so its
      // sender decides when they have expired.
      state.smartTags = [];
      state.smartTagsTimestamp = null;
    })
    .addCase(clearExpiredSmartTagsRent, (state) => {
      state.smartTagsRent = [];
      state.smartTagsRentTimestamp = null;
    });
});
