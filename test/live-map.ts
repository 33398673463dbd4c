import { act, waitFor } from '@testing-library/react-native';
import NativeMap, { type Region } from 'react-native-maps';

/** See `stand-ins/map.ts`. The moves that the app asks for are only noted. */
type StandIn = Record<
  'animateCamera' | 'animateToRegion' | 'fitToCoordinates' | 'getCamera' | 'getMapBoundaries',
  jest.Mock
> & {
  region: Region;
  zoom: number;
  props: Record<string, (...given: unknown[]) => void>;
};

/** Tests are built without a maps key, and so without a live map. This holds for the tests of the calling block. */
export function withMapsKey(): void {
  let replaced: jest.ReplaceProperty<string>;
  beforeEach(() => {
    replaced = jest.replaceProperty(require('@/config/service-settings'), 'GOOGLE_MAPS_API_KEY', 'key');
  });
  afterEach(() => replaced.restore());
}

/** The map that was drawn last. */
export function shownMap(): StandIn {
  const { shown } = NativeMap as { shown?: StandIn };
  if (!shown) throw new Error('No live map is shown.');
  return shown;
}

/** Waits for a map, and lets it get its size and start. */
export async function startMap(): Promise<StandIn> {
  const map = await waitFor(shownMap);
  await act(async () => {
    map.props.onLayout?.();
    map.props.onMapReady?.();
  });
  return map;
}

/** A press on free ground. Android tells the map of one on a marker too, which it calls "marker-press". */
export const pressMap = (nativeEvent: { action?: 'marker-press' } = {}) =>
  act(async () => shownMap().props.onPress?.({ nativeEvent }));

/** A move from its start to its rest: the user's, unless it is said to be no gesture. */
export async function moveMap(to: Partial<Region> & { zoom?: number }, { isGesture = true } = {}) {
  const map = shownMap();
  const { zoom = map.zoom, ...region } = to;
  await act(async () => map.props.onRegionChangeStart?.(map.region, { isGesture }));
  Object.assign(map, { zoom, region: { ...map.region, ...region } });
  await act(async () => map.props.onRegionChangeComplete?.(map.region, { isGesture }));
}
