/*
 * Supplies the London part of the gazetteer as plain data, built once when the module loads. The
 * helpers give the records their shape: at() pairs latitude with longitude, in that order,
 * neighbourhood() cuts one string into street names, and railway() and underground() label the two
 * kinds of station. The listing generators work from facts of this kind: the price level scales
 * asking prices, the kind decides the mix of home types, and the stations feed a sentence about
 * the area. No figure is derived from another, so centres, radii and stations have to be kept
 * consistent by hand.
 */
import { at, neighbourhood, railway, underground, type PlaceFacts } from './place-facts';

/**
 * Streets must be separated by a comma and a space, since the split looks for both: "Royal
 * Hill,Hyde Vale" would become one street. Longitudes west of the meridian are negative, and
 * Greenwich straddles it, from -0.012 in the west to 0.006 in the east, so a dropped sign moves a
 * point to the wrong side. At Hampstead's price level of 1,650,000, a semi of 1,000 sq ft in good
 * order is valued between 1,419,000 and 1,980,000 after the random factor of 0.86 to 1.2. Station
 * names stay plain text, as in Highbury & Islington, because the description escapes the
 * ampersand.
 */
export const LONDON_DISTRICTS: PlaceFacts[] = [
  {
    identifier: 'london/hampstead',
    name: 'Hampstead',
    kind: 'district',
    county: 'London',
    region: 'London',
    centre: at(51.5555, -0.176),
    radiusKm: 1.3,
    priceLevel: 1_650_000,
    neighbourhoods: [
      neighbourhood(
        'Hampstead Village',
        'NW3',
        at(51.5565, -0.178),
        'Flask Walk, Well Walk, Gayton Road, Church Row, Willoughby Road',
      ),
      neighbourhood(
        'Belsize Park',
        'NW3',
        at(51.551, -0.17),
        'Glenloch Road, Howitt Road, Ornan Road, Lyndhurst Road',
      ),
    ],
    stations: [
      underground('Hampstead', at(51.5568, -0.178)),
      underground('Belsize Park', at(51.5504, -0.1642)),
      railway('Hampstead Heath', at(51.5553, -0.1657)),
    ],
  },
  {
    identifier: 'london/camden-town',
    name: 'Camden Town',
    kind: 'district',
    county: 'London',
    region: 'London',
    centre: at(51.5392, -0.1426),
    radiusKm: 0.8,
    priceLevel: 1_250_000,
    neighbourhoods: [
      neighbourhood(
        'Camden Town',
        'NW1',
        at(51.5392, -0.1426),
        'Arlington Road, Albert Street, Delancey Street, Jamestown Road, Gloucester Crescent',
      ),
    ],
    stations: [
      underground('Camden Town', at(51.5392, -0.1426)),
      railway('Camden Road', at(51.5418, -0.1388)),
    ],
  },
  {
    identifier: 'london/kings-cross',
    name: "King's Cross",
    kind: 'district',
    county: 'London',
    region: 'London',
    centre: at(51.5318, -0.122),
    radiusKm: 0.8,
    priceLevel: 1_150_000,
    neighbourhoods: [
      neighbourhood(
        "King's Cross",
        'N1',
        at(51.5325, -0.121),
        'Balfe Street, Northdown Street, Wharfdale Road, Keystone Crescent, York Way',
      ),
    ],
    stations: [
      underground("King's Cross St Pancras", at(51.5304, -0.1239)),
      railway("London King's Cross", at(51.532, -0.1233)),
    ],
  },
  {
    identifier: 'london/islington',
    name: 'Islington',
    kind: 'district',
    county: 'London',
    region: 'London',
    centre: at(51.5435, -0.099),
    radiusKm: 1.2,
    priceLevel: 1_200_000,
    neighbourhoods: [
      neighbourhood(
        'Canonbury',
        'N1',
        at(51.5425, -0.097),
        'Alwyne Road, Canonbury Grove, Halton Road, Compton Road',
      ),
      neighbourhood(
        'Highbury',
        'N5',
        at(51.549, -0.1),
        'Calabria Road, Baalbec Road, Fergus Road, Corsica Street',
      ),
    ],
    stations: [
      underground('Highbury & Islington', at(51.546, -0.104)),
      railway('Essex Road', at(51.5406, -0.0963)),
    ],
  },
  {
    identifier: 'london/clapham',
    name: 'Clapham',
    kind: 'district',
    county: 'London',
    region: 'London',
    centre: at(51.4605, -0.139),
    radiusKm: 1.4,
    priceLevel: 1_000_000,
    neighbourhoods: [
      neighbourhood(
        'Clapham Old Town',
        'SW4',
        at(51.4655, -0.141),
        'Grafton Square, Rectory Grove, Larkhall Rise, Turret Grove',
      ),
      neighbourhood(
        'Abbeville Village',
        'SW4',
        at(51.455, -0.139),
        'Abbeville Road, Narbonne Avenue, Elms Crescent, Hambalt Road',
      ),
    ],
    stations: [
      underground('Clapham Common', at(51.4618, -0.1384)),
      railway('Clapham High Street', at(51.4655, -0.1325)),
    ],
  },
  {
    identifier: 'london/greenwich',
    name: 'Greenwich',
    kind: 'district',
    county: 'London',
    region: 'London',
    centre: at(51.479, -0.004),
    radiusKm: 1.4,
    priceLevel: 820_000,
    neighbourhoods: [
      neighbourhood(
        'West Greenwich',
        'SE10',
        at(51.476, -0.012),
        'Royal Hill, Ashburnham Grove, Hyde Vale, Gloucester Circus',
      ),
      neighbourhood(
        'East Greenwich',
        'SE10',
        at(51.4835, 0.006),
        'Pelton Road, Annandale Road, Woodlands Park Road, Tuskar Street',
      ),
    ],
    stations: [railway('Greenwich', at(51.478, -0.0137)), railway('Maze Hill', at(51.4826, 0.003))],
  },
];
