import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { moveMap, pressMap, shownMap, startMap, withMapsKey } from '@test/live-map';

import { MapView } from './map-view';
import { Marker } from './marker';

withMapsKey();

const PLACE = { latitude: 51.75, longitude: -1.25, latitudeDelta: 0.01, longitudeDelta: 0.01 };

function Map({ latitude = PLACE.latitude, isDark = false, look = 'plain', onPress = () => {} }) {
  return (
    <MapView
      region={{ ...PLACE, latitude }}
      mapType="standard"
      isDark={isDark}
      fallback={<View testID="fallback" />}
      onPress={onPress}
    >
      <Marker testID="pin" coordinates={PLACE} anchor={{ x: 0.5, y: 1 }} look={look}>
        <View />
      </Marker>
    </MapView>
  );
}

test.each([
  ['a redraw keeps the user’s move', {}, 52],
  ['a change of theme keeps the user’s move', { isDark: true }, 52],
  ['new coordinates are followed', { latitude: 53 }, 53],
])('%s', async (_name, change, latitude) => {
  render(<Map />);
  await startMap();
  await moveMap({ latitude: 52 });

  screen.rerender(<Map {...change} />);

  expect(shownMap().region.latitude).toBe(latitude);
});

test('a phone without Google’s services gets the fallback', async () => {
  const refusal = Object.assign(new Error(), { code: 'PLAY_SERVICES_NOT_AVAILABLE' });
  jest.mocked(GoogleSignin.hasPlayServices).mockRejectedValueOnce(refusal);
  render(<Map />);
  expect(await screen.findByTestId('fallback')).toBeOnTheScreen();
});

test('a press on a marker, of which Android tells the map too, is none on the map', async () => {
  const onPress = jest.fn();
  render(<Map onPress={onPress} />);
  await startMap();
  await pressMap({ action: 'marker-press' });
  expect(onPress).not.toHaveBeenCalled();

  await pressMap();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a marker is placed anew only when its look changes', async () => {
  render(<Map />);
  await startMap();
  const pin = screen.getByTestId('pin');

  screen.rerender(<Map />);
  expect(screen.getByTestId('pin') === pin).toBe(true);

  screen.rerender(<Map look="selected" />);
  expect(screen.getByTestId('pin') === pin).toBe(false);
});
