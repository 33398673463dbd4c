export interface Coordinates {
  latitude: number;
  longitude: number;
}

export const KM_PER_MILE = 1.609344;
const KM_PER_DEGREE = 111.2;

const kmPerDegreeEast = (latitude: number) => KM_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);
const toSixPlaces = (degrees: number) => Math.round(degrees * 1e6) / 1e6;

/** Treats the ground as flat, which is near enough within Britain. */
export function distanceKm(from: Coordinates, to: Coordinates): number {
  const north = (to.latitude - from.latitude) * KM_PER_DEGREE;
  const east = (to.longitude - from.longitude) * kmPerDegreeEast((from.latitude + to.latitude) / 2);
  return Math.sqrt(north * north + east * east);
}

/** The point `km` away; the bearing is in radians, clockwise from north. */
export function travel(from: Coordinates, km: number, bearing: number): Coordinates {
  return {
    latitude: toSixPlaces(from.latitude + (km * Math.cos(bearing)) / KM_PER_DEGREE),
    longitude: toSixPlaces(from.longitude + (km * Math.sin(bearing)) / kmPerDegreeEast(from.latitude)),
  };
}

/** An outline around a centre whose reach may differ by bearing. The first corner is not repeated. */
export function outlineAround(centre: Coordinates, reachKm: (bearing: number) => number): Coordinates[] {
  const corners = 48;
  return Array.from({ length: corners }, (_, index) => {
    const bearing = (index / corners) * 2 * Math.PI;
    return travel(centre, reachKm(bearing), bearing);
  });
}

export function isInside({ latitude, longitude }: Coordinates, outline: readonly Coordinates[]): boolean {
  let inside = false;
  let previous = outline.at(-1);
  for (const corner of outline) {
    if (previous && corner.latitude > latitude !== previous.latitude > latitude) {
      const share = (latitude - corner.latitude) / (previous.latitude - corner.latitude);
      if (longitude < corner.longitude + share * (previous.longitude - corner.longitude)) inside = !inside;
    }
    previous = corner;
  }
  return inside;
}

export function nearest<T extends { centre: Coordinates }>(items: readonly T[], point: Coordinates): T {
  return items.reduce((best, item) =>
    distanceKm(item.centre, point) < distanceKm(best.centre, point) ? item : best,
  );
}
