import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as ExpoLocation from 'expo-location';

import { navigate, navigationRef, SCREEN, type RouteName } from '@/navigation';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';

jest.mock('expo-location');

const PARIS = { latitude: 48.85, longitude: 2.35 };
const POSTCODE = () => jsonResponse({ results: [{ address_components: [{ short_name: 'OX1 1AA' }] }] });
const AREA = { area: { id: 'ox1-1aa', name: 'OX1 1AA' } };

type World = {
  granted?: boolean;
  /** Rejects where the phone has no position. */
  position?: () => Promise<object>;
  geocode?: () => Response;
  area?: NonNullable<RenderOptions['answers']>[string];
};

async function pressInPlace({
  granted = true,
  position = async () => ({ coords: PARIS }),
  geocode = POSTCODE,
  area = AREA,
}: World) {
  jest.mocked(ExpoLocation.requestForegroundPermissionsAsync).mockResolvedValue({ granted } as never);
  jest.mocked(ExpoLocation.getCurrentPositionAsync).mockImplementation(position as never);

  const app = await renderScreen(SCREEN.SEARCH_LOCATIONS, undefined, { answers: { area } });
  const api = globalThis.fetch;
  globalThis.fetch = async (url, init) => (String(url).includes('latlng') ? geocode() : api(url, init));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Use current location' })));
  return app;
}

const noPosition = () => Promise.reject(new Error('Location services are disabled'));

test.each<[string, World, string]>([
  ['a refused permission', { granted: false }, 'Location is off for Quarvo'],
  ['a phone without a position', { position: noPosition }, 'We couldn’t find your location'],
  [
    'a place without a postcode',
    { geocode: () => jsonResponse({ results: [] }) },
    'We couldn’t find a UK area where you are',
  ],
  ['a foreign postcode', { area: { area: null } }, 'We couldn’t find a UK area where you are'],
  [
    'a failing geocoder',
    { geocode: () => jsonResponse({}, { status: 500 }) },
    'We couldn’t look up your location',
  ],
  ['a failing API', { area: FAILS }, 'We couldn’t look up your location'],
])('%s is told, and the button can be pressed again', async (_, world, heading) => {
  const { toasts, route } = await pressInPlace(world);
  await waitFor(() => expect(toasts()).toMatchObject([{ heading }]));
  expect(route()?.name).toBe(SCREEN.SEARCH_LOCATIONS);
  expect(screen.getByRole('button', { name: 'Use current location' })).toBeEnabled();
});

const aPlace = async () => ({ coords: PARIS });

test.each<[string, string, () => Promise<object>, () => void, RouteName]>([
  ['goes back', 'a failure', noPosition, () => navigationRef.goBack(), SCREEN.SEARCH_HOME],
  [
    'opens another screen',
    'their place',
    aPlace,
    () => navigate(SCREEN.LISTING_DETAILS, { listingId: '1' }),
    SCREEN.LISTING_DETAILS,
  ],
  [
    'types another place',
    'their place',
    aPlace,
    () => fireEvent.changeText(screen.getByTestId('Search Screen Search Bar'), 'Oxf'),
    SCREEN.SEARCH_LOCATIONS,
  ],
])('a user who %s meanwhile is not disturbed by %s', async (_who, _what, find, goOn, name) => {
  let end = () => {};
  const { toasts, route } = await pressInPlace({
    position: () => new Promise<void>((resolve) => (end = resolve)).then(find),
  });
  await act(async () => goOn());
  await act(async () => end());
  await act(() => delay(50));
  expect(toasts()).toEqual([]);
  expect(route()?.name).toBe(name);
});

test('a place typed while the server looks up where the user is stays', async () => {
  let end = () => {};
  const { route, sent } = await pressInPlace({
    area: () => new Promise<void>((resolve) => (end = resolve)).then(() => AREA),
  });
  await waitFor(() => expect(sent('area')).toHaveLength(1));
  expect(screen.getByRole('button', { name: 'Use current location' })).toBeBusy();
  await act(async () => fireEvent.changeText(screen.getByTestId('Search Screen Search Bar'), 'Oxf'));
  await act(async () => end());
  await act(() => delay(50));
  expect(screen.getByDisplayValue('Oxf')).toBeOnTheScreen();
  expect(route()?.name).toBe(SCREEN.SEARCH_LOCATIONS);
});
