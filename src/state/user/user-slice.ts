/*
 * Keeps the latest searches made on this device and describes how they are stored. The actions add
 * to the front of one list, amend its first entry or remove entries, and the reducer writes to an
 * Immer draft, so assignments there do not touch the previous state. `userPersistence` gives the
 * record's key and the checks for its fields, with filter checks derived from the default filters
 * so that the two stay in step.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { SEARCH_TYPE } from '@/config';
import {
  isText,
  listOf,
  memberOf,
  NO_STEPS,
  optional,
  recordOf,
  sameKindAs,
  type SlicePersistence,
} from '@/state/persistence';
import {
  forSaleFiltersData,
  toRentFiltersData,
  type RecentSearch,
  type GeoSuggestion,
} from '@/state/search-filters';
import type { RootState } from '@/state/store';
import { StorageKeys } from '@/storage';

/** Who the user is lives in the GraphQL cache; this keeps only what they did on this device. */
type UserState = {
  /** Newest first. The same search made twice is there twice. */
  recentSearches: RecentSearch[];
};

const MAX_RECENT_SEARCHES = 5;

const initialState: UserState = { recentSearches: [] };

export const addRecentSearch = createAction<RecentSearch>('user/ADD_RECENT_SEARCH');
/** Gives the newest search the place that the server made of what was typed. */
export const setRecentSearchGeo = createAction<Partial<GeoSuggestion>>('user/SET_RECENT_SEARCH_GEO');
export const deleteRecentSearch = createAction<RecentSearch['id']>('user/DELETE_RECENT_SEARCH');
export const deleteRecentSearches = createAction('user/DELETE_RECENT_SEARCHES');

export const userReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(addRecentSearch, (state, { payload }) => {
      // The cut comes after the new search is put in front, so the oldest falls out: with a to e
      // stored and e the newest, adding f leaves f, e, d, c, b.
      state.recentSearches = [payload, ...state.recentSearches].slice(0, MAX_RECENT_SEARCHES);
    })
    .addCase(setRecentSearchGeo, ({ recentSearches: [newest] }, { payload }) => {
      // Goes to whichever search is first when the action arrives, so it has to be dispatched
      // before another search is added. With no searches it does nothing. The old suggestion is
      // replaced whole, not merged.
      if (newest) newest.filters.geoSuggestion = payload;
    })
    .addCase(deleteRecentSearch, (state, { payload }) => {
      // Removes every entry with this id; an unknown id removes nothing.
      state.recentSearches = state.recentSearches.filter(({ id }) => id !== payload);
    })
    .addCase(deleteRecentSearches, (state) => {
      state.recentSearches = [];
    });
});

export const getRecentSearches = (state: RootState) => state.user.recentSearches;

/**
 * Where sale and rent share a field, the rent default is the one that counts.
 */
const defaultFilters = Object.entries({ ...forSaleFiltersData, ...toRentFiltersData });

/**
 * The derived checks come first so that the two named below override them for `section` and
 * `geoSuggestion`.
 */
const isKeptSearchFilters = recordOf({
  ...Object.fromEntries(defaultFilters.map(([field, value]) => [field, optional(sameKindAs(value))])),
  section: memberOf(SEARCH_TYPE),
  geoSuggestion: optional(recordOf({ geoIdentifier: optional(isText), geoLabel: optional(isText) })),
});

export const userPersistence: SlicePersistence<UserState> = {
  key: StorageKeys.QUARVO_SEARCH_FILTERS,
  migrations: NO_STEPS,
  fields: { recentSearches: listOf(recordOf({ id: isText, filters: isKeptSearchFilters })) },
};
