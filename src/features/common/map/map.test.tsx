import { fireEvent, render, screen } from '@testing-library/react-native';

import { Pressable } from '@/design-system/pressable';
import { DarkTheme, LightTheme } from '@/design-system/tokens';
import { navigate, SCREEN } from '@/navigation';

import { BrowsingMap } from './browsing-map';
import { Map } from './map';
import { getMapImageUrl } from './map-image-url';
import { MapMarker } from './map-marker';

let mockMapsKey = '';
jest.mock('@/config', () =>
  Object.defineProperty({ ...jest.requireActual('@/config') }, 'GOOGLE_MAPS_API_KEY', {
    get: () => mockMapsKey,
  }),
);
jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), navigate: jest.fn() }));

const coordinates = { latitude: 51.75, longitude: -1.25 };
const layOut = (testID: string) =>
  fireEvent(screen.getByTestId(testID), 'layout', {
    nativeEvent: { layout: { width: 343.2, height: 150.4 } },
  });

beforeEach(() => {
  mockMapsKey = '';
  jest.clearAllMocks();
});

test('the picture’s address names place, size and theme', () => {
  const picture = { coordinates, dimensions: { width: 344, height: 151 } };

  expect(getMapImageUrl({ ...picture, theme: LightTheme })).toContain(
    '/maps/api/staticmap?center=51.75,-1.25&format=png32&zoom=15&size=344x151&maptype=roadmap' +
      '&markers=color:0x8046f1|size:tiny|51.75,-1.25&sensor=false&key=&scale=2&style=feature:poi|visibility:off',
  );
  expect(getMapImageUrl({ ...picture, theme: DarkTheme })).toContain(
    '&scale=2&style=feature:all|element:geometry|color:0x242f3e',
  );
});

test('a static map shows its placeholder until it has a size, and again after a failure', () => {
  render(<Map type="static" coordinates={coordinates} />);
  expect(screen.getByTestId('static-map-fallback-image')).toBeOnTheScreen();

  layOut('static-map');
  expect(JSON.stringify(screen.toJSON())).toContain('size=344x151');

  fireEvent(screen.getByTestId('static-map-image'), 'error');
  expect(screen.getByTestId('static-map-fallback-image')).toBeOnTheScreen();

  // A list gives the frame to another home.
  screen.rerender(<Map type="static" coordinates={{ latitude: 52, longitude: 0.5 }} />);
  expect(screen.getByTestId('static-map-image')).toBeOnTheScreen();
});

test.each([
  ['opens the large map', coordinates, undefined, 1, true],
  ['stays when its owner says so', coordinates, false, 1, false],
  ['does nothing for an unknown place', { ...coordinates, latitude: 0 }, undefined, 0, false],
])('a press on a live map %s', (_name, place, answer, calls, opens) => {
  const onPress = jest.fn(() => answer);
  render(<Map type="dynamic" coordinates={place} title="Home" listingId="7" onPress={onPress} />);

  fireEvent.press(screen.getByRole('button', { name: 'Expand map' }));

  expect(onPress).toHaveBeenCalledTimes(calls);
  expect(jest.mocked(navigate).mock.calls).toEqual(
    opens ? [[SCREEN.PROPERTY_MAP, { coordinates, title: 'Home', listingId: '7' }]] : [],
  );
});

test('with a key, the pin stands on the native map once that has a size', () => {
  mockMapsKey = 'key';
  render(<Map coordinates={coordinates} />);
  expect(screen.queryByTestId('dynamic-map-marker')).toBeNull();

  layOut('dynamic-map-native-map');
  expect(screen.getByTestId('dynamic-map-marker').props.anchor).toEqual({ x: 0.5, y: 1 });
});

test('a double tap on what has led to a live map does not open the large one', () => {
  jest.useFakeTimers();
  mockMapsKey = 'key';
  const finger = { nativeEvent: { pageX: 100, pageY: 300 } };
  render(
    <>
      <Pressable testID="home" onPress={() => {}} />
      <Map coordinates={coordinates} />
    </>,
  );
  const map = screen.getByTestId('dynamic-map-native-map');
  const tapMap = () => {
    fireEvent(map, 'touchStart', finger);
    fireEvent.press(map, { nativeEvent: {} });
  };

  fireEvent.press(screen.getByTestId('home'), finger);
  tapMap();
  expect(navigate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(400);
  tapMap();
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('without keys, Android shows a picture of the map', () => {
  render(<Map coordinates={coordinates} />);

  expect(screen.queryByTestId('dynamic-map-native-map')).toBeNull();
  expect(screen.getByTestId('static-map')).toBeOnTheScreen();
});

describe('the pins of a map', () => {
  const press = jest.fn();
  const region = { ...coordinates, latitudeDelta: 1, longitudeDelta: 1 };
  const touch = () =>
    fireEvent(screen.getByTestId('map'), 'touchStart', {
      nativeEvent: { pageX: 100, pageY: 300, timestamp: Date.now() },
    });

  beforeEach(() => {
    jest.useFakeTimers();
    mockMapsKey = 'key';
    render(
      <BrowsingMap testID="map" initialRegion={region}>
        {['first', 'next'].map((name) => (
          <MapMarker
            key={name}
            testID={name}
            iconName="mapPin"
            coordinates={coordinates}
            onPress={() => press(name)}
          />
        ))}
      </BrowsingMap>,
    );
    layOut('map');
    jest.advanceTimersByTime(2000);
  });

  test('are drawn anew whenever they look another way', () => {
    const drawPin = (look: object) =>
      screen.rerender(
        <BrowsingMap testID="map" initialRegion={region}>
          <MapMarker testID="pin" iconName="mapPin" coordinates={coordinates} {...look} />
        </BrowsingMap>,
      );
    const drawn = [
      {},
      { overlayText: '2' },
      { overlayText: '3' },
      { iconName: 'pricePin' },
      { selected: true },
    ];
    const pins = drawn.map((look) => {
      drawPin(look);
      return screen.getByTestId('pin');
    });
    expect(new Set(pins).size).toBe(drawn.length);
  });

  test('take a double tap once, and one that the map brings there later counts once it rests', () => {
    const tapAfter = (pause: number, name: string) => {
      jest.advanceTimersByTime(pause);
      touch();
      fireEvent.press(screen.getByTestId(name));
    };
    tapAfter(0, 'first');
    tapAfter(200, 'first');
    jest.advanceTimersByTime(100);
    fireEvent(screen.getByTestId('map'), 'regionChangeComplete', region, {});
    tapAfter(200, 'next');
    expect(press.mock.calls).toEqual([['first']]);
    tapAfter(200, 'next');
    expect(press.mock.calls).toEqual([['first'], ['next']]);
  });

  test('take every press of a screen reader, also after a finger has moved the map', () => {
    touch();
    fireEvent(screen.getByTestId('map'), 'regionChangeStart', region, { isGesture: true });
    for (const name of ['first', 'next', 'next']) fireEvent.press(screen.getByTestId(name));
    expect(press.mock.calls).toEqual([['first'], ['next'], ['next']]);
  });
});
