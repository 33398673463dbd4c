import { useEffect } from 'react';

import { useLatest } from '@/utils/hooks';

import { addBackHandler } from './add-back-handler';

/** Takes over system back (Escape in the browser) while enabled. Only the handler enabled last runs. */
export function useBack(enabled: boolean, handler: () => void): void {
  // A new handler must not register anew, or it would jump the queue.
  const latestHandler = useLatest(handler);

  useEffect(
    () => (enabled ? addBackHandler(() => latestHandler.current()) : undefined),
    [enabled, latestHandler],
  );
}
