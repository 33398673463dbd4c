import { calculateInitialMapRegion, extractCoordinates } from '@/features/common/map';
import type { MapRegion } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';
import { isRecord } from '@/utils/json';

import type { SoldPriceMapItem } from './map-items';

// The drawer covers the foot of the map, so whatever is to be seen is put north of the centre.

/** The share of the map that the drawer covers at first. */
const SMALL_PEEK_DRAWER_HEIGHT_FLOAT = 0.4;

// In spans of the visible region, from its centre.
const CENTRED_PINS_BOX_MIN_LATITUDE_FACTOR = 0.2;
const CENTRED_PINS_BOX_MAX_LATITUDE_FACTOR = 0.4;
const CENTRED_PINS_BOX_LONGITUDE = 0.35;
/** Where the free part of the map has its middle: above one home, and between the header and a list of results. */
const FREE_MIDDLE = { home: 0.3, results: 0.13 };

const SPAN_AROUND_ONE_HOME = 0.03;

/** A region of these spans that shows the place in the middle of what is left free. */
export function regionShowing(
  { latitude, longitude }: Coordinates,
  { latitudeDelta, longitudeDelta } = {
    latitudeDelta: SPAN_AROUND_ONE_HOME,
    longitudeDelta: SPAN_AROUND_ONE_HOME,
  },
  middle = FREE_MIDDLE.home,
): MapRegion {
  return {
    latitude: latitude - middle * latitudeDelta,
    longitude,
    latitudeDelta,
    longitudeDelta,
  };
}

export function markerIsWithinCentreSquare(marker: Coordinates, region: MapRegion): boolean {
  const north = (marker.latitude - region.latitude) / region.latitudeDelta;
  const aside = Math.abs(marker.longitude - region.longitude) / region.longitudeDelta;
  return (
    north > CENTRED_PINS_BOX_MIN_LATITUDE_FACTOR &&
    north < CENTRED_PINS_BOX_MAX_LATITUDE_FACTOR &&
    aside < CENTRED_PINS_BOX_LONGITUDE
  );
}

/** The points of an area's first polygon. The schema promises no more than JSON here. */
export function getFirstPolygon(polygons: unknown): Coordinates[] | null {
  const rings: unknown = isRecord(polygons) ? polygons['0'] : undefined;
  const points = (Array.isArray(rings) ? rings.flat() : []).flatMap((position: unknown) => {
    const [longitude, latitude]: unknown[] = Array.isArray(position) ? position : [];
    return typeof latitude === 'number' && typeof longitude === 'number' ? { latitude, longitude } : [];
  });
  return points.length > 0 ? points : null;
}

/** Where the map of a place opens: on its sales or, without any, on its outline. Nothing when it has neither. */
export function getAdjustedInitialMapCoordinates(
  items: readonly SoldPriceMapItem[],
  polygons: unknown,
): MapRegion | undefined {
  if (items.length === 0) {
    const outline = getFirstPolygon(polygons);
    return outline ? calculateInitialMapRegion(outline) : undefined;
  }

  const around = calculateInitialMapRegion(extractCoordinates(items));
  const uncovered = 1 - SMALL_PEEK_DRAWER_HEIGHT_FLOAT;
  const spans = {
    latitudeDelta: around.latitudeDelta / uncovered,
    longitudeDelta: around.longitudeDelta / uncovered,
  };
  return regionShowing(around, spans, FREE_MIDDLE.results);
}
