import type { Coordinates } from '@/utils/coordinates';
import { isRecord } from '@/utils/json';

// The schema promises no more than JSON here.
const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

function toOuterRing(polygon: unknown): Coordinates[] {
  return toList(toList(polygon)[0]).flatMap((position) => {
    const [longitude, latitude] = toList(position);
    return typeof latitude === 'number' && typeof longitude === 'number' ? [{ latitude, longitude }] : [];
  });
}

/** One ring for each polygon of a GeoJSON geometry, without its holes. None for any other geometry. */
export function formatGeoJsonPolygonData(geometry: unknown): Coordinates[][] {
  if (!isRecord(geometry)) return [];
  if (geometry.type === 'Polygon') return [toOuterRing(geometry.coordinates)];
  return geometry.type === 'MultiPolygon' ? toList(geometry.coordinates).map(toOuterRing) : [];
}
