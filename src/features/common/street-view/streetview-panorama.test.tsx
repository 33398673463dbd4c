import { render, screen } from '@testing-library/react-native';

import { StreetviewPanorama } from './streetview-panorama';

test('without a key, Android says that there is no street view', () => {
  render(<StreetviewPanorama coordinates={{ latitude: 51.75, longitude: -1.25 }} />);

  expect(screen.getByText('Street view isn’t available')).toBeOnTheScreen();
});
