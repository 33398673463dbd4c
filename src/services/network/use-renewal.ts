import { useEffect } from 'react';
import { AppState } from 'react-native';

import { onInternetReachable } from '@/platform/system/network-status';
import { useIsOnShow, useLatest } from '@/utils/hooks';
import { createListeners } from '@/utils/listeners';

const shown = createListeners();
let isListening = false;

/** Brings what can be seen now up to date. */
export const renewShown = shown.notify;

/** Once for all, and for the rest of the run: something is always on show. */
function renewOnReturn(): void {
  if (isListening) return;
  isListening = true;
  AppState.addEventListener('change', (state) => state === 'active' && renewShown());
  onInternetReachable(renewShown);
}

/**
 * Calls `renew` whenever the caller comes on show with this subject, the user or the network returns to it, or a change
 * may have altered it. It decides itself whether what is there is old, and never rejects.
 */
export function useRenewal(renew: () => Promise<unknown>, subject: unknown = true): void {
  const latest = useLatest(renew);
  const isOnShow = useIsOnShow();

  useEffect(() => {
    if (!isOnShow || !subject) return undefined;
    renewOnReturn();
    void latest.current();
    return shown.subscribe(() => void latest.current());
  }, [isOnShow, latest, subject]);
}
