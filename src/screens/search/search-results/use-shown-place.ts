import { useEffect, useState } from 'react';

import type { SearchResultsData } from '@/features/listing/model';
import { replaceRecentListingSearchLocation } from '@/state/recent-locations';
import type { GeoSuggestion } from '@/state/search-filters';
import { store, useAppDispatch } from '@/state/store';
import { getRecentSearches, setRecentSearchGeo } from '@/state/user';

import { UNNAMED_MAP_AREA } from '../unnamed-map-area';

/** The place as the server understood it. A typed place is rewritten to that in the recent searches. */
export function useShownPlace(
  asked: GeoSuggestion,
  { geoIdentifier, label }: SearchResultsData['geoData'],
  isTyped: boolean,
): GeoSuggestion {
  const dispatch = useAppDispatch();

  // Outlasts the answer, or the typed text would flash up whenever the order or a filter changes.
  const [answered, setAnswered] = useState<{ asked: GeoSuggestion; place: GeoSuggestion }>();
  const resolved = answered?.asked === asked ? answered.place : undefined;
  if (geoIdentifier && label && geoIdentifier !== resolved?.geoIdentifier) {
    setAnswered({ asked, place: { geoIdentifier, geoLabel: label } });
  }

  useEffect(() => {
    if (!isTyped || !resolved) return;
    // Results that were opened by their address, or from the browser's history, are not the newest search.
    const [newest] = getRecentSearches(store.getState());
    if (newest?.filters.geoSuggestion?.geoIdentifier === asked.geoIdentifier)
      dispatch(setRecentSearchGeo(resolved));
    dispatch(replaceRecentListingSearchLocation(asked.geoIdentifier, resolved));
  }, [dispatch, isTyped, asked, resolved]);

  if (!resolved || resolved.geoIdentifier === UNNAMED_MAP_AREA) return asked;
  return resolved.geoIdentifier === asked.geoIdentifier ? asked : resolved;
}
