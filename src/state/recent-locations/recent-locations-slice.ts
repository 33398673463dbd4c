/*
 * Remembers the places of recent searches in two separate lists, one for listings and one for
 * property searches. Both add actions go through `add`, which skips repeats and caps the list,
 * while replacing and clearing happen in the reducer itself. The handlers change Immer drafts in
 * place, so a list that an action does not touch keeps its identity. The persistence entry applies
 * the same check to both lists.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { isText, listOf, NO_STEPS, recordOf, type SlicePersistence } from '@/state/persistence';
import type { GeoSuggestion } from '@/state/search-filters';
import type { RootState } from '@/state/store';
import { StorageKeys } from '@/storage';

export type RecentLocation = Pick<GeoSuggestion, 'geoIdentifier' | 'geoLabel'>;

/** Both lists are newest first. */
type RecentLocationsState = {
  listingsSearchLocations: RecentLocation[];
  propertySearchLocations: RecentLocation[];
};

const MAX_RECENT_LOCATIONS = 10;

const initialState: RecentLocationsState = { listingsSearchLocations: [], propertySearchLocations: [] };

export const addRecentListingSearchLocation = createAction<RecentLocation>(
  'recentLocations/ADD_RECENT_LISTINGS_SEARCH_LOCATION',
);
export const replaceRecentListingSearchLocation = createAction(
  'recentLocations/REPLACE_RECENT_LISTINGS_SEARCH_LOCATION',
  (oldGeoIdentifier: string, newLocation: RecentLocation) => ({ payload: { oldGeoIdentifier, newLocation } }),
);
export const addRecentPropertySearchLocation = createAction<RecentLocation>(
  'recentLocations/ADD_RECENT_PROPERTY_SEARCH_LOCATION',
);
export const clearRecentPropertySearchLocations = createAction(
  'recentLocations/CLEAR_RECENT_PROPERTY_SEARCH_LOCATIONS',
);

/** A place that is already known keeps its position. */
function add(list: RecentLocation[], place: RecentLocation): void {
  // Both fields must match: the same identifier under another label counts as a new place.
  // Returning early leaves the draft unchanged, so the state stays the same object.
  if (list.some((known) => known.geoIdentifier === place.geoIdentifier && known.geoLabel === place.geoLabel))
    return;
  list.unshift(place);
  // Cuts everything from index 10 on: an eleventh place pushes out the oldest one, and a shorter
  // list is left alone.
  list.splice(MAX_RECENT_LOCATIONS);
}

export const recentLocationsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(addRecentListingSearchLocation, (state, { payload }) =>
      add(state.listingsSearchLocations, payload),
    )
    .addCase(addRecentPropertySearchLocation, (state, { payload }) =>
      add(state.propertySearchLocations, payload),
    )
    .addCase(replaceRecentListingSearchLocation, ({ listingsSearchLocations: list }, { payload }) => {
      // Only the identifier is compared, and the first match is swapped where it stands, without
      // moving to the front. When nothing matches, the new location is not added.
      const index = list.findIndex((place) => place.geoIdentifier === payload.oldGeoIdentifier);
      if (index >= 0) list[index] = payload.newLocation;
    })
    .addCase(clearRecentPropertySearchLocations, (state) => {
      state.propertySearchLocations = [];
    });
});

export const getRecentLocationsSelector = (state: RootState) => state.recentLocations;

const isPlaceList = listOf(recordOf({ geoIdentifier: isText, geoLabel: isText }));

export const recentLocationsPersistence: SlicePersistence<RecentLocationsState> = {
  key: StorageKeys.QUARVO_RECENT_LOCATIONS,
  migrations: NO_STEPS,
  fields: { listingsSearchLocations: isPlaceList, propertySearchLocations: isPlaceList },
};
