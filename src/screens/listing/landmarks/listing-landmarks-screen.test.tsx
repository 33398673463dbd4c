import { screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

const PLACE = { __typename: 'PointOfInterest', address: null, latitude: 51.7, longitude: -1.2 } as const;

test('a station and a school stand each under its own heading', async () => {
  const pointsOfInterest = [
    { ...PLACE, type: 'uk_school_primary', title: 'Park School', distanceMiles: 0.2 },
    { ...PLACE, type: 'national_rail_station', title: 'Oxford', distanceMiles: 1.5 },
  ];
  await renderScreen(SCREEN.LISTING_LANDMARKS, { pointsOfInterest });

  const group = (name: string) => screen.queryByTestId(`listing-detail-screen-listing-landmark-${name}`);
  expect(group('rail-stations')).toHaveTextContent('Rail StationsOxford1.5 miles');
  expect(group('primary-schools')).toHaveTextContent('Primary SchoolsPark School0.2 miles');
  expect(group('airports')).toBeNull();
});
