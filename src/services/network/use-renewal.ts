import { useEffect } from 'react';
import { AppState } from 'react-native';

import { onInternetReachable } from '@/platform/system/network-status';
import { useIsOnShow, useLatest } from '@/utils/hooks';
import { createListeners } from '@/utils/listeners';

const shown = createListeners();
let isListening = false;

/** Brings what can be seen now up to date. */
export const renewShown = shown.notify;

/** Calls back when the user or the network returns, or a change may have altered what is shown. Gives a way to stop. */
export function onRenewal(listener: () => void): () => void {
  // Once for all, and for the rest of the run: something is always on show.
  if (!isListening) {
    isListening = true;
    AppState.addEventListener('change', (state) => state === 'active' && renewShown());
    onInternetReachable(renewShown);
  }
  return shown.subscribe(listener);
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
    void latest.current();
    return onRenewal(() => void latest.current());
  }, [isOnShow, latest, subject]);
}
