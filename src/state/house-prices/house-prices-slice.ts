/*
 * Holds the house price filters in the store. Actions change or reset the chosen values, a
 * selector flattens the entries into plain values, and the persistence settings say what a stored
 * copy must look like to be restored.
 */
import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';

import { filterEntriesLike, NO_STEPS, type SlicePersistence } from '@/state/persistence';
import {
  housePricesFiltersOptions,
  type HousePricesFilterEntries,
  type HousePricesFilterKey,
} from '@/state/search-filters';
import type { RootState } from '@/state/store';
import { StorageKeys } from '@/storage';

type HousePricesState = { filters: HousePricesFilterEntries };

const housePricesInitialState: HousePricesState = { filters: { ...housePricesFiltersOptions } };

export const updateHousePricesFilter = createAction(
  'housePrices/filters/UPDATE',
  (filter: HousePricesFilterKey, selectedValue: string) => ({ payload: { filter, selectedValue } }),
);
export const resetHousePricesFilters = createAction('housePrices/filters/RESET');

export const housePricesReducer = createReducer(housePricesInitialState, (builder) => {
  builder
    .addCase(updateHousePricesFilter, (state, { payload }) => {
      // Immer turns this assignment into a new state. Only the chosen value changes; the entry
      // keeps its options.
      state.filters[payload.filter].selectedValue = payload.selectedValue;
    })
    .addCase(resetHousePricesFilters, () => housePricesInitialState);
});

const toFilterValues = (filters: HousePricesFilterEntries) => ({
  bedsMin: filters.minBedrooms.selectedValue,
  bedsMax: filters.maxBedrooms.selectedValue,
  bathsMin: filters.minBathrooms.selectedValue,
  bathsMax: filters.maxBathrooms.selectedValue,
  propertyType: filters.propertyType.selectedValue,
  lastSoldWithin: filters.lastSoldWithin.selectedValue,
});

export const initialHousePricesFilterValues = toFilterValues(housePricesInitialState.filters);

const selectHousePricesFilters = (state: RootState) => state.housePrices.filters;
/**
 * Memoised on the filters object, so subscribers get the same result until a filter changes.
 */
export const housePricesFilterSelector = createSelector([selectHousePricesFilters], toFilterValues);

export function selectHousePricesFilterEntry(key: HousePricesFilterKey) {
  return (state: RootState) => state.housePrices.filters[key];
}

/**
 * `NO_STEPS` fills step 0, so records are written as version 0 and a first real migration must
 * follow it as step 1. A filter added to the options makes older records fail the check and start
 * afresh, unless a migration adds its entry.
 */
export const housePricesPersistence: SlicePersistence<HousePricesState> = {
  key: StorageKeys.QUARVO_HOUSE_PRICES,
  migrations: NO_STEPS,
  fields: { filters: filterEntriesLike(housePricesFiltersOptions) },
};
