import { useLayoutEffect } from 'react';

import { useLatest } from '@/utils/hooks';

import { addBackHandler } from './add-back-handler';

/** Takes over system back (in the browser: its back button and Escape) while enabled. Only the handler enabled last runs. */
export function useBack(enabled: boolean, handler: () => void): void {
  // A new handler must not register anew, or it would jump the queue.
  const latestHandler = useLatest(handler);

  // From the moment the caller is on the screen, and not a frame later.
  useLayoutEffect(
    () => (enabled ? addBackHandler(() => latestHandler.current()) : undefined),
    [enabled, latestHandler],
  );
}
