import { StackActions } from '@react-navigation/native';

import { navigate, navigationRef, SCREEN } from '@/navigation';

/**
 * Puts a full-screen spinner over the app, and takes it away again. The stack itself says whether it is up,
 * because system back or a link may have removed it.
 */
export function setLoading(isLoading: boolean): void {
  if (!navigationRef.isReady()) return;

  const stack = navigationRef.getRootState();
  const overlay = stack?.routes.find(({ name }) => name === SCREEN.LOADING_OVERLAY);

  if (isLoading && !overlay) {
    navigate(SCREEN.LOADING_OVERLAY);
  } else if (!isLoading && overlay) {
    // With a source, the pop removes that route and leaves those above it.
    navigationRef.dispatch({ ...StackActions.pop(), source: overlay.key, target: stack?.key });
  }
}
