import type { Coordinates } from '../geometry';

export interface Neighbourhood {
  name: string;
  outcode: string;
  centre: Coordinates;
  streets: string[];
}

interface Station {
  name: string;
  kind: 'railway' | 'underground';
  centre: Coordinates;
}

export interface PlaceFacts {
  /** The place's segment of a search path. */
  identifier: string;
  name: string;
  /** A district is a part of London. */
  kind: 'town' | 'district' | 'village';
  county: string;
  region: string;
  centre: Coordinates;
  radiusKm: number;
  /** What a three-bedroom semi of 1,000 sq ft sells for today, in pounds. */
  priceLevel: number;
  neighbourhoods: Neighbourhood[];
  stations: Station[];
}

export const at = (latitude: number, longitude: number): Coordinates => ({ latitude, longitude });

export function neighbourhood(
  name: string,
  outcode: string,
  centre: Coordinates,
  streets: string,
): Neighbourhood {
  return { name, outcode, centre, streets: streets.split(', ') };
}

export const railway = (name: string, centre: Coordinates): Station => ({ name, kind: 'railway', centre });
export const underground = (name: string, centre: Coordinates): Station => ({
  name,
  kind: 'underground',
  centre,
});
