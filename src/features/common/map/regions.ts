import type { MapRegion } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';

import { hasCoordinates, type MaybeCoordinates } from './has-coordinates';

const LATITUDE_DELTA = 0.08;
const LONGITUDE_DELTA = 0.08;

/** A fifth more on each side. */
const REGION_PADDING = 1.4;

/** A listing, a sold home, or whatever else may have a place. */
export type Located = { location?: { coordinates?: MaybeCoordinates } | null };

export function extractCoordinates(listings: readonly Located[]): Coordinates[] {
  return listings
    .map(({ location }) => location?.coordinates)
    .filter(hasCoordinates)
    .map(({ latitude, longitude }) => ({ latitude, longitude }));
}

/** All four numbers are 0 when there are no points. */
export function calculateInitialMapRegion(points: readonly Coordinates[]): MapRegion {
  if (points.length === 0) return { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 };

  const measure = (axis: keyof Coordinates) => {
    const values = points.map((point) => point[axis]);
    const least = Math.min(...values);
    const most = Math.max(...values);
    return { middle: (least + most) / 2, span: (most - least) * REGION_PADDING };
  };
  const latitudes = measure('latitude');
  const longitudes = measure('longitude');

  return {
    latitude: latitudes.middle,
    longitude: longitudes.middle,
    latitudeDelta: latitudes.span || LATITUDE_DELTA,
    longitudeDelta: longitudes.span || LONGITUDE_DELTA,
  };
}

/** Where a map of results opens: on the search's centre, or around the listings when the search has an area. */
export function getInitialMapCoordinates(
  centre: MaybeCoordinates,
  listings: readonly Located[] | null | undefined,
  hasArea: boolean,
): MapRegion {
  const around = calculateInitialMapRegion(extractCoordinates(listings ?? []));
  const spans = {
    latitudeDelta: around.latitudeDelta || LATITUDE_DELTA,
    longitudeDelta: around.longitudeDelta || LONGITUDE_DELTA,
  };

  if (!hasArea && hasCoordinates(centre)) {
    return { latitude: centre.latitude, longitude: centre.longitude, ...spans };
  }
  return listings ? around : { ...around, ...spans };
}

const REGION_FIELDS = ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const;

/** Whether the two count as the same at this many decimals. */
export function compareRegions(first: MapRegion, second: MapRegion, decimals = 3): boolean {
  return REGION_FIELDS.every((field) => first[field].toFixed(decimals) === second[field].toFixed(decimals));
}

/** The decimals at which a move is worth a new search. */
export function getPrecisionForZoomLevel(zoom: number): 1 | 2 | 3 {
  if (zoom <= 11) return 1;
  return zoom < 16 ? 2 : 3;
}
