import { createRandom } from '../random';
import { LONDON_DISTRICTS, TOWNS, VILLAGES, type PlaceFacts } from './gazetteer';
import { outlineAround, type Coordinates } from './geometry';

export interface Place extends PlaceFacts {
  /** As the search bar shows it: "Oxford", "Bath, Somerset", "Camden Town, London". */
  label: string;
  /** The town of a postal address: "London" for its districts. */
  postTown: string;
  /** The first corner is not repeated. */
  outline: Coordinates[];
  outcodes: string[];
  streets: string[];
}

const LABELLED_WITH_COUNTY = ['bath'];

/** A boundary that wanders by up to 12 % around the radius, as real ones do. */
export function drawOutline(seed: string, centre: Coordinates, radiusKm: number): Coordinates[] {
  const random = createRandom(`outline/${seed}`);
  const waves = [2, 3, 5, 9].map((count) => ({ count, shift: random.between(0, 2 * Math.PI) }));
  return outlineAround(centre, (bearing) =>
    waves.reduce(
      (km, { count, shift }) => km + radiusKm * 0.03 * Math.sin(count * bearing + shift),
      radiusKm,
    ),
  );
}

function toPlace(facts: PlaceFacts): Place {
  const needsCounty = facts.kind !== 'town' || LABELLED_WITH_COUNTY.includes(facts.identifier);
  return {
    ...facts,
    label: needsCounty ? `${facts.name}, ${facts.county}` : facts.name,
    postTown: facts.kind === 'district' ? 'London' : facts.name,
    outline: drawOutline(facts.identifier, facts.centre, facts.radiusKm),
    outcodes: [...new Set(facts.neighbourhoods.map(({ outcode }) => outcode))],
    streets: facts.neighbourhoods.flatMap(({ streets }) => streets),
  };
}

export const PLACES: readonly Place[] = [...TOWNS, ...LONDON_DISTRICTS, ...VILLAGES].map(toPlace);

function findPlace(identifier: string): Place | undefined {
  return PLACES.find((place) => place.identifier === identifier);
}

/** For identifiers written in the code, where a miss is a typing error. */
export function getPlace(identifier: string): Place {
  const place = findPlace(identifier);
  if (!place) throw new Error(`The world has no place "${identifier}".`);
  return place;
}
