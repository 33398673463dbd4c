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

/** In spans of what the map has shown. */
const BARELY_MOVED = 0.05;

/** Whether the map has moved too little from there to be worth a new search, as when a finger trembles on a pin. */
export function compareRegions(region: MapRegion, from: MapRegion): boolean {
  const isNear = (field: keyof MapRegion, span: keyof MapRegion) =>
    Math.abs(region[field] - from[field]) < from[span] * BARELY_MOVED;
  return (
    isNear('latitude', 'latitudeDelta') &&
    isNear('latitudeDelta', 'latitudeDelta') &&
    isNear('longitude', 'longitudeDelta') &&
    isNear('longitudeDelta', 'longitudeDelta')
  );
}
