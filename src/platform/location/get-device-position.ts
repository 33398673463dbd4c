import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { withTimeout } from '@/utils/async';

/** Indoors a phone may never get a fix, and it does not give up by itself. */
const FIX_TIMEOUT_MS = 15_000;

type Position = { latitude: number; longitude: number };

/** Asks for the permission where needed. Null when it is refused; rejects when no position can be had. */
export async function getDevicePosition(): Promise<Position | null> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) return null;

  const { coords } = await withTimeout(
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced }),
    FIX_TIMEOUT_MS,
  );
  return { latitude: coords.latitude, longitude: coords.longitude };
}
