import { useEffect } from 'react';

import { useIsOnShow, useLatest } from '@/utils/hooks';
import { createListeners } from '@/utils/listeners';

const shown = createListeners();

let renewing: ReturnType<typeof setTimeout>;

/**
 * Brings what can be seen up to date: after a change, and when the user moves or the server can be reached again. Not at
 * once, as the screen that the user leaves still listens, and an answer is not in the cache yet.
 */
export function renewShown(): void {
  clearTimeout(renewing);
  renewing = setTimeout(shown.notify);
}

/**
 * Calls `renew` when the caller comes on show, and while it is, for each new subject and at each `renewShown`. `renew`
 * decides itself whether what is there is old, and never rejects.
 */
export function useRenewal(renew: () => Promise<unknown>, subject?: unknown, isOn = true): void {
  const latest = useLatest(renew);
  const isOnShow = useIsOnShow();

  useEffect(() => {
    if (!isOnShow || !isOn) return undefined;
    const renewLatest = () => void latest.current();
    renewLatest();
    return shown.subscribe(renewLatest);
  }, [isOnShow, isOn, latest, subject]);
}

/** For what has just failed: calls `retry` each time the user comes back, and when the server can be reached again. */
export function useRetry(retry: () => Promise<unknown>): void {
  const latest = useLatest(retry);
  const isOnShow = useIsOnShow();

  useEffect(() => {
    if (!isOnShow) return undefined;
    return shown.subscribe(() => void latest.current());
  }, [isOnShow, latest]);
}
