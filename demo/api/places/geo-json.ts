import type { Coordinates } from '../../world/geometry';

export const toPosition = ({ longitude, latitude }: Coordinates) => [longitude, latitude];

/** The coordinates of a GeoJSON polygon without holes: one ring, which ends where it began. */
export const toPolygon = (outline: readonly Coordinates[]) => [
  [...outline, ...outline.slice(0, 1)].map(toPosition),
];
