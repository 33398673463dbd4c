import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

export function setRotation(isFree: boolean): Promise<void> {
  return isFree ? unlockAsync() : lockAsync(OrientationLock.PORTRAIT_UP);
}
