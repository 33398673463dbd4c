import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState, type RefObject } from 'react';

import { compareRegions, getPrecisionForZoomLevel } from '@/features/common/map';
import { GET_GEO_DATA_FROM_COORDINATES } from '@/graphql';
import type { MapBounds, MapHandle, MapRegion } from '@/platform/ui/map';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { client } from '@/services/network';
import type { GeoSuggestion } from '@/state/search-filters';
import type { Coordinates } from '@/utils/coordinates';
import { useLatest } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { nameMapArea, type PlaceRecord } from './map-area';

export type MapMove = { region: MapRegion; zoom: number };

export type MapArea = { region: MapRegion; bounds: MapBounds; place: GeoSuggestion };

/** The place only names the search, so that goes on without one. */
async function lookUpPlace({ latitude, longitude }: Coordinates): Promise<PlaceRecord> {
  try {
    const { data } = await client.query({
      query: GET_GEO_DATA_FROM_COORDINATES,
      variables: { input: { latitude, longitude } },
      // No two moves end on the same point.
      fetchPolicy: 'no-cache',
      // "List view" and the filters wait for it.
      context: { timeout: 3000 },
    });
    return data?.getGeoDataFromCoordinates ?? {};
  } catch (error) {
    logger.captureException(error);
    return {};
  }
}

/** Turns the user's moves into areas to search: at once, or under the experiment when the user asks for it. */
export function useAreaSearch(
  map: RefObject<MapHandle | null>,
  searchedRegion: MapRegion,
  onArea: (area: MapArea) => void,
) {
  const waitsForPress = useIsFlagOn(AmplitudeFlag.SEARCH_THIS_AREA);
  const latestOnArea = useLatest(onArea);
  const [waiting, setWaiting] = useState<MapMove>();
  const [isLookingUp, setIsLookingUp] = useState(false);
  const underWay = useRef<MapMove>(undefined);

  // The map goes with the focus, and its unfinished moves go with it.
  useFocusEffect(
    useCallback(
      () => () => {
        underWay.current = undefined;
        setIsLookingUp(false);
        setWaiting(undefined);
      },
      [],
    ),
  );

  async function search(move: MapMove) {
    const isLatest = () => underWay.current === move;
    underWay.current = move;
    setWaiting(undefined);
    setIsLookingUp(true);
    try {
      const place = nameMapArea(await lookUpPlace(move.region), move.zoom);
      const bounds = await map.current?.getBounds();
      if (bounds && isLatest()) latestOnArea.current({ region: move.region, bounds, place });
    } catch (error) {
      logger.captureException(error);
    }
    if (!isLatest()) return;
    underWay.current = undefined;
    setIsLookingUp(false);
  }

  function onMove(move: MapMove) {
    const searched = underWay.current?.region ?? searchedRegion;
    if (compareRegions(move.region, searched, getPrecisionForZoomLevel(move.zoom))) setWaiting(undefined);
    else if (waitsForPress) setWaiting(move);
    else void search(move);
  }

  return {
    onMove,
    isLookingUp,
    /** There while a move waits for the user's word. */
    searchThisArea: waiting && (() => void search(waiting)),
  };
}
