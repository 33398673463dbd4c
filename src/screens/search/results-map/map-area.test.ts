import polyline from '@mapbox/polyline';

import type { SearchParams } from '@/state/search-filters';

import { formatGeoJsonPolygonData } from './format-geo-json-polygon-data';
import { nameMapArea, showsMoreThan, withMapArea } from './map-area';

const PLACE = {
  macroregion: 'England',
  region: 'South East',
  county: 'Oxfordshire',
  city: 'Oxford',
  district: 'Jericho',
  postcode: 'OX2 6AA',
};

test.each([
  [7, {}, 'UK'],
  [9, {}, 'England'],
  [11, {}, 'South East'],
  [11, { region: null }, 'England'],
  [12, {}, 'Oxford'],
  [12, { city: null }, 'Oxfordshire'],
  [15, {}, 'Jericho, Oxford'],
  [15, { city: '' }, 'Jericho'],
  [15, { district: '' }, 'OX2 6AA'],
  [15.01, {}, 'OX2 6AA'],
])('at zoom %d a place with %j is called %s', (zoom, change, geoLabel) => {
  expect(nameMapArea({ ...PLACE, ...change }, zoom)).toEqual({ geoIdentifier: 'OX2-6AA', geoLabel });
});

test('a map area is the inset bounds, and replaces radius and travel time only', () => {
  const kept = { section: 'for-sale', bedsMin: '2' } as const;
  const search: SearchParams = {
    page: 1,
    filters: {
      ...kept,
      radius: '3',
      duration: '900',
      transportType: 'walking',
      location: { identifier: 'bath', value: 'Bath' },
    },
  };
  const bounds = { northEast: { latitude: 52, longitude: -1 }, southWest: { latitude: 50, longitude: -2 } };

  const { polyenc, ...filters } = withMapArea(search, bounds, nameMapArea({}, 12)).filters;

  expect(filters).toEqual({
    ...kept,
    radius: '0',
    duration: '',
    transportType: '',
    location: { identifier: 'custom_polygon', value: 'UK' },
  });
  expect(polyenc).not.toMatch(/[|?@{}]/);
  expect(polyline.decode(decodeURIComponent(String(polyenc)))).toEqual([
    [51.9, -1.02],
    [51.9, -1.98],
    [50.04, -1.98],
    [50.04, -1.02],
  ]);
});

const around = (latitude: number, longitude: number, size: number) => ({
  northEast: { latitude: latitude + size, longitude: longitude + size },
  southWest: { latitude: latitude - size, longitude: longitude - size },
});

test.each([
  ['stands as it was searched', around(51, -1, 1), false],
  ['has hardly moved', around(51.01, -1.01, 1), false],
  ['shows a part of it', around(51, -1, 0.5), false],
  ['shows more in the north', around(51.1, -1, 1), true],
  ['shows more in the west', around(51, -1.1, 1), true],
])('a map that %s offers a search only of what is new (%#)', (_what, shown, expected) => {
  const filters = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;
  const search = withMapArea({ page: 1, filters }, around(51, -1, 1), nameMapArea({}, 12));
  const area = String(search.filters.polyenc);
  expect([area, [decodeURIComponent(area)]].map((searched) => showsMoreThan(searched, shown))).toEqual([
    expected,
    expected,
  ]);
});

const WITH_HOLE = [[[-1, 51]], [[-2, 52]]];
const RING = [{ latitude: 51, longitude: -1 }];

test.each([
  [{ type: 'Polygon', coordinates: WITH_HOLE }, [RING]],
  [{ type: 'MultiPolygon', coordinates: [WITH_HOLE, WITH_HOLE] }, [RING, RING]],
  [{ type: 'MultiPolygon', coordinates: null }, []],
  [{ type: 'Point', coordinates: [-1, 51] }, []],
  [null, []],
])('the rings of %j', (geometry, rings) => {
  expect(formatGeoJsonPolygonData(geometry)).toEqual(rings);
});
