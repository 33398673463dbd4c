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

const landmarks = (type: string, places: Record<string, [latitude: number, longitude: number]>) =>
  Object.entries(places).map(([title, [latitude, longitude]]) => ({
    title,
    address: null,
    type,
    centre: { latitude, longitude },
  }));

const OVERGROUND_STATIONS = landmarks('london_overground_station', {
  'Hampstead Heath': [51.5553, -0.1657],
  'Camden Road': [51.5418, -0.1387],
  Canonbury: [51.5487, -0.0922],
  'Clapham High Street': [51.4655, -0.1325],
});

const DLR_STATIONS = landmarks('london_dlr_station', {
  Bank: [51.5133, -0.0886],
  'Tower Gateway': [51.5106, -0.0743],
});

const AIRPORTS = landmarks('uk_airport', {
  'Heathrow Airport': [51.47, -0.4543],
  'London City Airport': [51.5048, 0.0495],
  'Luton Airport': [51.8763, -0.3717],
  'Birmingham Airport': [52.4539, -1.748],
  'Bristol Airport': [51.3827, -2.7191],
  'Manchester Airport': [53.3588, -2.2727],
  'Leeds Bradford Airport': [53.8659, -1.6606],
  'Edinburgh Airport': [55.9508, -3.3615],
});

const FERRY_PORTS = landmarks('uk_ferry_port', {
  'Portsmouth Ferry Port': [50.8118, -1.0886],
  'Newhaven Ferry Port': [50.7934, 0.054],
  'Woolwich Ferry': [51.4947, 0.0622],
  'Liverpool Pier Head': [53.4047, -2.9981],
  'Hull Ferry Terminal': [53.7421, -0.2787],
});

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
export const otherLandmarksNear = (point: Coordinates) => [
  ...near(OVERGROUND_STATIONS, point, 2, 3),
  ...near(DLR_STATIONS, point, 1, 3),
  ...near(AIRPORTS, point, 2, 60),
  ...near(FERRY_PORTS, point, 1, 80),
];
export const chargersNear = (point: Coordinates) => near(CHARGERS, point, 8, 3);
