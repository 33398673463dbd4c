import { useEffect, useMemo, useRef, type RefObject } from 'react';

import { FLOATING_BUTTONS_HEIGHT } from '@/design-system/floating-buttons';
import type { MapHandle } from '@/platform/ui/map';
import type { SearchFilters } from '@/state/search-filters';

import { MAP_STATUS_HEIGHT } from './components/map-status-row';
import { formatGeoJsonPolygonData } from './format-geo-json-polygon-data';

const MARGIN = 20;

type Options = { polygon: unknown; filters: SearchFilters; isReady: boolean; hasUserMoved: boolean };

/**
 * The rings around what a travel-time search reaches. The map is fitted to each new outline, unless the user has moved it.
 */
export function useTravelTimeOutline(
  map: RefObject<MapHandle | null>,
  { polygon, filters, isReady, hasUserMoved }: Options,
) {
  const isTravelTime = Boolean(filters.duration && filters.transportType);
  const rings = useMemo(
    () => (isTravelTime ? formatGeoJsonPolygonData(polygon).filter((ring) => ring.length >= 3) : []),
    [isTravelTime, polygon],
  );

  // Every answer brings the outline anew, also when only a price has changed.
  const known = useRef<string>(undefined);
  useEffect(() => {
    const outline = JSON.stringify(rings);
    if (!isReady || outline === known.current) return;
    known.current = outline;
    if (hasUserMoved || rings.length === 0) return;
    map.current?.fit(rings.flat(), {
      top: MARGIN + MAP_STATUS_HEIGHT,
      bottom: MARGIN + FLOATING_BUTTONS_HEIGHT,
      left: MARGIN,
      right: MARGIN,
    });
  }, [map, rings, isReady, hasUserMoved]);

  return rings;
}
