import { notifyFailure } from '@/design-system/toast';
import { isInRootStack, navigationRef, SCREEN } from '@/navigation';

const tell = () => notifyFailure('We couldn’t open that link.');

/** While the app starts, this waits for the first screen: a toast on the splash would be gone by then. */
export function tellLostLink(): void {
  if (!isInRootStack(SCREEN.SPLASH)) {
    tell();
    return;
  }
  const unsubscribe = navigationRef.addListener('state', () => {
    if (isInRootStack(SCREEN.SPLASH)) return;
    unsubscribe();
    tell();
  });
}
