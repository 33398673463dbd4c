import { navigationRef, SCREEN } from '@/navigation';

export function isSplashShowing(): boolean {
  return navigationRef.getRootState()?.routes.some(({ name }) => name === SCREEN.SPLASH) ?? false;
}
