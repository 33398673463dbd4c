/*
 * Turns typed text, a suggestion, the current location or a recent one into parameters for the map
 * screen, and opens it. Text and area suggestions without an identifier first go through
 * `handleFetchArea`, which asks the server for the area; the other choices open the map at once.
 * Areas found by search pass through `searchArea`, which also stores them among the recent
 * locations. A ref shared by the look-ups and `dropLookUp` decides whether an answer still counts.
 */
import { useFocusEffect } from '@react-navigation/native';
import { toNormalised } from 'postcode';
import { useCallback, useRef } from 'react';

import { notifyFailure } from '@/design-system/toast';
import type { SelectedLocation } from '@/features/search/current-location';
import { AREA_QUERY } from '@/graphql';
import { openAbove, SCREEN, usePricesNavigation, type RouteParams } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { client } from '@/services/network';
import { addRecentPropertySearchLocation, type RecentLocation } from '@/state/recent-locations';
import { useAppDispatch } from '@/state/store';

import { LANDING_TAXONOMY } from '../taxonomies';
import { AutoCompletionType, type AutoCompleteItem } from './autocomplete';

/**
 * Taken from the route's own definition, so a change to the map's parameters surfaces here as a
 * type error.
 */
type MapParams = RouteParams[typeof SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH];

function report(
  eventName: 'Search' | 'Search Recent' | 'Search Current Location',
  activity = LANDING_TAXONOMY.activity,
) {
  // The spread copies the shared taxonomy, so overriding `activity` for one event leaves
  // `LANDING_TAXONOMY` as it was.
  trackEvent({ eventName, taxonomy: { ...LANDING_TAXONOMY, activity } });
}

/** The ways from the landing to the map. */
export function usePlaceSearch() {
  const navigation = usePricesNavigation();
  const dispatch = useAppDispatch();

  // The look-up that the user still waits for. Once they have left or typed something else, it is ignored.
  const awaited = useRef<object>(undefined);
  // Clears the reference but does not abort the request. The callback must keep its identity: a
  // new one on each render would rerun the focus effect below, whose cleanup would drop a look-up
  // still in progress.
  const dropLookUp = useCallback(() => {
    awaited.current = undefined;
  }, []);
  // Nothing happens on focus; `dropLookUp` is returned as the cleanup, so it runs on blur and on
  // unmount.
  useFocusEffect(useCallback(() => dropLookUp, [dropLookUp]));

  // Each map keeps the area that it was moved to, so every place gets a screen of its own.
  const openMap = (params: MapParams) =>
    openAbove(navigation, SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH, params);

  function searchArea(geoSuggestion: MapParams['geoSuggestion'], toRemember: RecentLocation) {
    dispatch(addRecentPropertySearchLocation(toRemember));
    report('Search');
    openMap({ geoSuggestion });
  }

  async function handleFetchArea(geoString: string, label?: string) {
    const lookUp = client.query({ query: AREA_QUERY, variables: { geoString } });
    // The promise itself serves as the token. If look-up A is followed by B, the ref holds B, so
    // A's answer fails the comparison below and is ignored.
    awaited.current = lookUp;
    try {
      const { data } = await lookUp;
      const { id, shortName } = data?.area ?? {};
      if (!id || awaited.current !== lookUp) return;
      searchArea(
        { geoIdentifier: id, geoLabel: shortName ?? undefined },
        { geoIdentifier: id, geoLabel: label ?? shortName ?? id },
      );
    } catch {
      // A failure is announced only for the look-up still awaited; one that was dropped or
      // replaced fails silently.
      if (awaited.current === lookUp) notifyFailure();
    }
  }

  return {
    dropLookUp,

    // `toNormalised` gives null for text that is not a valid postcode, so "sw1a2aa" is sent as
    // "SW1A 2AA" while "York" is sent as typed.
    searchText: (typed: string) => void handleFetchArea(toNormalised(typed) ?? typed),

    handleAutocompletionPress(item: AutoCompleteItem) {
      const geoLabel = item.label;
      if (item.type === AutoCompletionType.AREA) {
        report('Search', 'autocompletion_area_click');
        // A suggestion that carries an identifier needs no request. Otherwise its label is both
        // the text to look up and the name remembered among the recent locations.
        if (item.value) {
          const place = { geoIdentifier: item.value, geoLabel };
          searchArea(place, place);
        } else {
          void handleFetchArea(geoLabel, geoLabel);
        }
        return;
      }

      report('Search', 'autocompletion_property_click');
      const { value: uprn, coordinates } = item;
      if (coordinates) {
        openMap({ geoSuggestion: { geoLabel }, selectedProperty: { uprn, coordinates, address: geoLabel } });
      }
    },

    handleLocationSet({ id, postCode }: SelectedLocation) {
      report('Search Current Location');
      openMap({ geoSuggestion: { geoIdentifier: id, geoLabel: postCode } });
    },

    // Skips `searchArea`, so reopening a recent location does not store it again.
    onSelectRecentPropertyLocation(geoSuggestion: RecentLocation) {
      report('Search');
      report('Search Recent');
      openMap({ geoSuggestion });
    },
  };
}
