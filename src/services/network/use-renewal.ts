import { useEffect, type RefObject } from 'react';
import { AppState } from 'react-native';

import { onInternetReachable } from '@/platform/system/network-status';
import { useIsOnShow, useLatest } from '@/utils/hooks';

type Renew = () => Promise<unknown>;

/** What can be seen now, each by the function that brings it up to date. */
const shown = new Set<Readonly<RefObject<Renew>>>();
let stopListening: (() => void) | undefined;

export const renewShown = () => Promise.all([...shown].map((renew) => renew.current()));

/** The app comes back to the front, or the network to the phone. */
function onReturn(listener: () => void): () => void {
  const appState = AppState.addEventListener('change', (state) => state === 'active' && listener());
  const stop = onInternetReachable(listener);
  return () => {
    appState.remove();
    stop();
  };
}

function show(renew: Readonly<RefObject<Renew>>): () => void {
  stopListening ??= onReturn(() => void renewShown());
  shown.add(renew);
  void renew.current();

  return () => {
    shown.delete(renew);
    if (shown.size > 0) return;
    stopListening?.();
    stopListening = undefined;
  };
}

/**
 * Calls `renew` whenever the caller comes on show with this subject, the user returns to it, or a change may have
 * altered it. It decides itself whether what is there is old, and never rejects.
 */
export function useRenewal(renew: Renew, subject: unknown = true): void {
  const latest = useLatest(renew);
  const isOnShow = useIsOnShow();
  useEffect(() => (isOnShow && subject ? show(latest) : undefined), [isOnShow, latest, subject]);
}
