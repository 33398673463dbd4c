import { notifyFailure } from '@/design-system/toast';
import { isInRootStack, navigationRef, SCREEN } from '@/navigation';

const tell = () => notifyFailure('We couldn’t open that link.');

/** A start tells it on the first screen: a toast on the splash would be gone by then. */
export function tellLostLink(): void {
  if (!isInRootStack(SCREEN.SPLASH)) {
    tell();
    return;
  }
  const stop = navigationRef.addListener('state', () => {
    if (isInRootStack(SCREEN.SPLASH)) return;
    stop();
    tell();
  });
}
