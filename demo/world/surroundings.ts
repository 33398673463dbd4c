import { createRandom } from '../random';
import { distanceKm, KM_PER_MILE, travel, type Coordinates } from './geometry';
import { PLACES } from './places';
import { positionOfHouse, STREETS } from './streets';

const STATIONS = PLACES.flatMap(({ stations }) => stations)
  // A village shares its station with the next town.
  .filter((station, index, all) => all.findIndex(({ name }) => name === station.name) === index)
  .map(({ name, kind, centre }) => ({
    title: name,
    address: null,
    type: kind === 'railway' ? 'national_rail_station' : 'london_underground_station',
    centre,
  }));

const SCHOOLS = PLACES.flatMap(({ neighbourhoods, postTown }) =>
  neighbourhoods.flatMap(({ name, centre, streets }) => {
    const random = createRandom(`schools/${name}`);
    const school = (title: string, type: string) => ({
      title,
      address: `${random.pick(streets)}, ${postTown}`,
      type,
      centre: travel(centre, random.between(0.2, 0.7), random.between(0, 2 * Math.PI)),
    });
    return [
      school(`${name} Primary School`, 'uk_school_primary'),
      school(
        `${name} ${random.pick(['Academy', 'High School', 'Community College'])}`,
        'uk_school_secondary',
      ),
    ];
  }),
);

const STREETS_PER_CHARGER = 5;

const CHARGERS = STREETS.filter((_, index) => index % STREETS_PER_CHARGER === 0).map((street, index) => ({
  id: `ev-${index + 1}`,
  name: `${street.name} charging point`,
  address: `${street.name}, ${street.place.postTown}`,
  postcode: street.postcode,
  connectors: 1 + ((index * 3) % 8),
  centre: positionOfHouse(street, 50),
}));

/** Nearest first, each with its distance rounded to a tenth of a mile. */
function near<T extends { centre: Coordinates }>(
  items: T[],
  point: Coordinates,
  count: number,
  withinMiles: number,
) {
  return items
    .map((item) => ({ item, miles: distanceKm(item.centre, point) / KM_PER_MILE }))
    .filter(({ miles }) => miles <= withinMiles)
    .sort((a, b) => a.miles - b.miles)
    .slice(0, count)
    .map(({ item, miles }) => ({ ...item, miles: Math.round(miles * 10) / 10 }));
}

export const stationsNear = (point: Coordinates) => near(STATIONS, point, 3, 10);
export const schoolsNear = (point: Coordinates) => near(SCHOOLS, point, 4, 3);
export const chargersNear = (point: Coordinates) => near(CHARGERS, point, 8, 3);
