import { useCallback, useEffect, useRef, useState, type RefObject } from 'react';
import { useWindowDimensions } from 'react-native';

import { compareRegions, getPrecisionForZoomLevel } from '@/features/common/map';
import type { MapBoundsInput } from '@/graphql';
import type { MapBounds, MapHandle, MapRegion } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';
import { useLatest } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { markerIsWithinCentreSquare, regionShowing } from './framing';

export const PIN_RESULTS_ZOOMED_OUT_LIMIT = 50;
const PIN_RESULTS_ZOOMED_IN_LIMIT = 100;
const ZOOM_LEVEL_FOR_OFF_MARKET_PINS = 19;

const REST_MS = 500;
const TILE_SIZE = 256;

const toBoundsInput = ({ northEast, southWest }: MapBounds): MapBoundsInput => ({
  topRight: { lat: northEast.latitude, lon: northEast.longitude },
  bottomLeft: { lat: southWest.latitude, lon: southWest.longitude },
});

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): MapBoundsInput => ({
  topRight: { lat: latitude + latitudeDelta / 2, lon: longitude + longitudeDelta / 2 },
  bottomLeft: { lat: latitude - latitudeDelta / 2, lon: longitude - longitudeDelta / 2 },
});

type Options = {
  /** Search the region that the map opens on. */
  searchesAtOnce: boolean;
  /** The map has come to rest somewhere else, by whoever's doing. */
  onMove: (details: { isGesture: boolean }) => void;
};

/** Turns the user's moves into an area to search. The app's own moves, and a change of size, search nothing. */
export function useRegionSearch(map: RefObject<MapHandle | null>, { searchesAtOnce, onMove }: Options) {
  const { width } = useWindowDimensions();
  // One value, or the new number of pins would first be asked of the old area.
  const [area, setArea] = useState<{ mapBounds: MapBoundsInput; first: number }>();
  const visibleRegion = useRef<MapRegion>(undefined);
  const handledRegion = useRef<MapRegion>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const holdBack = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => holdBack, [holdBack]);

  function searchByRegionBounds(region: MapRegion) {
    setArea({ mapBounds: boundsOf(region), first: PIN_RESULTS_ZOOMED_OUT_LIMIT });
  }

  async function refetchByMapBounds(first = PIN_RESULTS_ZOOMED_OUT_LIMIT) {
    try {
      const bounds = await map.current?.getBounds();
      if (bounds) setArea({ mapBounds: toBoundsInput(bounds), first });
      else logger.error('Map boundaries are undefined');
    } catch (error) {
      logger.captureException(error);
    }
  }

  const handleMove = useLatest(async (region: MapRegion, isGesture: boolean) => {
    const before = handledRegion.current;
    handledRegion.current = region;
    onMove({ isGesture });
    if (!isGesture) return;

    const zoom =
      (await map.current?.getZoom().catch(logger.captureException)) ??
      Math.log2(360 * (width / TILE_SIZE / region.longitudeDelta) + 1);
    if (before && compareRegions(region, before, getPrecisionForZoomLevel(zoom))) return;
    await refetchByMapBounds(
      zoom > ZOOM_LEVEL_FOR_OFF_MARKET_PINS ? PIN_RESULTS_ZOOMED_IN_LIMIT : PIN_RESULTS_ZOOMED_OUT_LIMIT,
    );
  });

  function onRegionChangeComplete(region: MapRegion, { isGesture }: { isGesture: boolean }) {
    const isSettling = !visibleRegion.current && !isGesture;
    visibleRegion.current = region;
    holdBack();

    if (isSettling) {
      handledRegion.current = region;
      if (searchesAtOnce) searchByRegionBounds(region);
    } else {
      timer.current = setTimeout(() => void handleMove.current(region, isGesture), REST_MS);
    }
  }

  /** For a pressed pin, which a drag just before it must neither take away nor hide. */
  const centerMapAround = useCallback(
    (place: Coordinates) => {
      const region = visibleRegion.current;
      holdBack();
      if (region && !markerIsWithinCentreSquare(place, region))
        map.current?.moveTo(regionShowing(place, region));
    },
    [map, holdBack],
  );

  return {
    /** Once there is one, it replaces the place for good. */
    area,
    mapEvents: { onGestureStart: holdBack, onRegionChangeComplete },
    centerMapAround,
    /** `framed` stands in where no live map can say what it shows. */
    searchVisibleMap: (framed: MapRegion) =>
      map.current ? void refetchByMapBounds() : searchByRegionBounds(framed),
  };
}
