import { screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

const PLACE = { __typename: 'PointOfInterest', address: null, latitude: 51.7, longitude: -1.2 } as const;

const HEADINGS = {
  london_underground_station: 'Underground Stations',
  london_overground_station: 'Overground Stations',
  london_dlr_station: 'DLR Stations',
  national_rail_station: 'Rail Stations',
  uk_school_primary: 'Primary Schools',
  uk_school_secondary: 'Secondary Schools',
  uk_airport: 'Airports',
  uk_ferry_port: 'Ferries',
};

const groups = () => screen.getAllByTestId(/^listing-detail-screen-listing-landmark-/);

test('each kind of place stands under its own heading', async () => {
  const pointsOfInterest = Object.keys(HEADINGS).map((type, index) => ({
    ...PLACE,
    type,
    title: `The ${type}`,
    distanceMiles: index / 2,
  }));
  await renderScreen(SCREEN.LISTING_LANDMARKS, { pointsOfInterest: pointsOfInterest.toReversed() });

  expect(groups()).toHaveLength(8);
  Object.entries(HEADINGS).forEach(([type, heading], index) =>
    expect(groups()[index]).toHaveTextContent(`${heading}The ${type}${index / 2} miles`),
  );
});

test.each([
  ['a known', 5, 'AirportsOxford5 miles'],
  ['no', null, 'AirportsOxford'],
  ['a failed', undefined as never, 'AirportsOxford'],
])('a place at %s distance is listed, and a kind without one nearby has no heading', async (...given) => {
  const [, distanceMiles, text] = given;
  const pointsOfInterest = [{ ...PLACE, type: 'uk_airport', title: 'Oxford', distanceMiles }];
  await renderScreen(SCREEN.LISTING_LANDMARKS, { pointsOfInterest });
  expect(groups()).toHaveLength(1);
  expect(groups()[0]).toHaveTextContent(text);
});
