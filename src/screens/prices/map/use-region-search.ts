import { useCallback, useEffect, useRef, useState, type RefObject } from 'react';
import { useWindowDimensions } from 'react-native';

import { compareRegions, getPrecisionForZoomLevel } from '@/features/common/map';
import type { MapBoundsInput } from '@/graphql';
import type { MapBounds, MapHandle, MapRegion } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';
import { useLatest } from '@/utils/hooks';
import { logger } from '@/utils/logger';
import { noteContentChange } from '@/utils/second-tap';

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
  /** Called once the map has come to rest somewhere else, moved by the user or the app. */
  onMove: (details: { collapsesDrawer: boolean }) => void;
};

/** Turns the user's moves into an area to search. The app's own moves, and a change of size, search nothing. */
export function useRegionSearch(map: RefObject<MapHandle | null>, { searchesAtOnce, onMove }: Options) {
  const { width } = useWindowDimensions();
  // One value, or the new number of pins would first be asked of the old area.
  const [area, setArea] = useState<{ mapBounds: MapBoundsInput; first: number }>();
  const visibleRegion = useRef<MapRegion>(undefined);
  const handledRegion = useRef<MapRegion>(undefined);
  /** The user's move, until it has been searched. A pin that is pressed before then keeps the drawer open. */
  const drag = useRef<{ collapsesDrawer: boolean }>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const holdBack = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => holdBack, [holdBack]);

  function searchByRegionBounds(region: MapRegion) {
    setArea({ mapBounds: boundsOf(region), first: PIN_RESULTS_ZOOMED_OUT_LIMIT });
  }

  /** A map that can't say what it shows is taken at the region that it reported last. */
  async function refetchByMapBounds(region: MapRegion, first = PIN_RESULTS_ZOOMED_OUT_LIMIT) {
    const bounds = await map.current?.getBounds().catch(logger.captureException);
    if (!bounds) logger.error('Map boundaries are undefined');
    setArea({ mapBounds: bounds ? toBoundsInput(bounds) : boundsOf(region), first });
  }

  const handleMove = useLatest(async (region: MapRegion) => {
    const [before, move] = [handledRegion.current, drag.current];
    handledRegion.current = region;
    drag.current = undefined;
    onMove({ collapsesDrawer: move?.collapsesDrawer ?? false });
    if (!move) return;

    const zoom =
      (await map.current?.getZoom().catch(logger.captureException)) ??
      Math.log2(360 * (width / TILE_SIZE / region.longitudeDelta) + 1);
    if (before && compareRegions(region, before, getPrecisionForZoomLevel(zoom))) return;
    await refetchByMapBounds(
      region,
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
      if (isGesture) drag.current = { collapsesDrawer: true };
      timer.current = setTimeout(() => void handleMove.current(region), REST_MS);
    }
  }

  /** For a pressed pin. */
  const centerMapAround = useCallback(
    (place: Coordinates) => {
      const region = visibleRegion.current;
      if (drag.current) drag.current.collapsesDrawer = false;
      if (!region || markerIsWithinCentreSquare(place, region)) return;
      map.current?.moveTo(regionShowing(place, region));
      // Another pin may come to where this one was pressed.
      noteContentChange();
    },
    [map],
  );

  return {
    /** Once there is one, it replaces the place for good. */
    area,
    mapEvents: { onGestureStart: holdBack, onRegionChangeComplete },
    centerMapAround,
    /** `framed` stands in where no live map can say what it shows. */
    searchVisibleMap: (framed: MapRegion) =>
      map.current ? void refetchByMapBounds(visibleRegion.current ?? framed) : searchByRegionBounds(framed),
  };
}
