import type { Coordinates } from '@/utils/coordinates';

export type MaybeCoordinates = { latitude?: number | null; longitude?: number | null } | null | undefined;

/** The API sends 0 for a place that it does not know. */
export function hasCoordinates<Given extends MaybeCoordinates>(
  coordinates: Given,
): coordinates is Given & Coordinates {
  return Boolean(coordinates?.latitude && coordinates.longitude);
}
