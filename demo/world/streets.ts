import { createRandom } from '../random';
import type { Neighbourhood } from './gazetteer';
import { distanceKm, nearest, travel, type Coordinates } from './geometry';
import { PLACES, type Place } from './places';

export interface Street {
  name: string;
  place: Place;
  neighbourhood: Neighbourhood;
  /** Each street has one postcode of its own. */
  postcode: string;
  centre: Coordinates;
  bearing: number;
}

const HIGHEST_HOUSE_NUMBER = 120;
export const HOUSE_NUMBERS = Array.from({ length: HIGHEST_HOUSE_NUMBER }, (_, index) => index + 1);
const STREET_LENGTH_KM = 0.36;
const POSTCODE_LETTERS = 'ABDEFGHJLNPQRSTUWXYZ';

/** The first street of an outcode is "1AA", so that "NW3 1AA" and "OX2 1AA" are easy to remember. */
function incodeFor(position: number): string {
  const letter = (step: number) => POSTCODE_LETTERS.charAt((position * step) % POSTCODE_LETTERS.length);
  return `${1 + (position % 9)}${letter(7)}${letter(3)}`;
}

function layOutStreets(): Street[] {
  const countByOutcode = new Map<string, number>();
  return PLACES.flatMap((place) =>
    place.neighbourhoods.flatMap((neighbourhood) =>
      neighbourhood.streets.map((name, index, { length }) => {
        const random = createRandom(`street/${place.identifier}/${name}`);
        const position = countByOutcode.get(neighbourhood.outcode) ?? 0;
        countByOutcode.set(neighbourhood.outcode, position + 1);
        const km = Math.min(0.6, place.radiusKm * 0.3) * random.between(0.4, 1);
        return {
          name,
          place,
          neighbourhood,
          postcode: `${neighbourhood.outcode} ${incodeFor(position)}`,
          centre: travel(neighbourhood.centre, km, ((index + random.next()) / length) * 2 * Math.PI),
          bearing: random.between(0, Math.PI),
        };
      }),
    ),
  );
}

export const STREETS: readonly Street[] = layOutStreets();

export const streetsOf = (place: Place) => STREETS.filter((street) => street.place === place);

/** For streets written in the code, where a miss is a typing error. */
export function getStreet(placeIdentifier: string, name: string): Street {
  const street = STREETS.find((each) => each.place.identifier === placeIdentifier && each.name === name);
  if (!street) throw new Error(`The world has no ${name} in "${placeIdentifier}".`);
  return street;
}

export const STREET_OF_THE_SAMPLE = getStreet('oxford', 'Cricket Road');

/** Has the postcode that the app's own error text gives as an example, and no listings of its own. */
export const SAMPLE_STREET: Street = {
  ...STREET_OF_THE_SAMPLE,
  name: 'Meadow Close',
  neighbourhood: { ...STREET_OF_THE_SAMPLE.neighbourhood, outcode: 'AB1' },
  postcode: 'AB1 2CD',
};

/** Odd numbers stand on one side of the street and even ones on the other. */
export function positionOfHouse({ centre, bearing }: Street, houseNumber: number): Coordinates {
  const along = travel(centre, (houseNumber / HIGHEST_HOUSE_NUMBER - 0.5) * STREET_LENGTH_KM, bearing);
  return travel(along, houseNumber % 2 === 0 ? 0.015 : -0.015, bearing + Math.PI / 2);
}

const REACH_OF_A_POSTCODE_KM = 25;

/** Nothing for a position far from every place of the world. */
export function streetAt(latitude: number, longitude: number): Street | undefined {
  const point = { latitude, longitude };
  const street = nearest(STREETS, point);
  return distanceKm(street.centre, point) <= REACH_OF_A_POSTCODE_KM ? street : undefined;
}
