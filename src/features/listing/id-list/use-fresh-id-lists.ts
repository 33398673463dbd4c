import { useRef } from 'react';

import { getSignInState } from '@/services/current-user';
import { useOnForeground } from '@/utils/hooks';

import { reloadIdLists } from './id-list';

/** A question of the system, or a glance at another app, also ends in a return. */
const LEAST_PAUSE_MS = 10_000;

/** The user hides and saves listings on other devices too, and finds that done on returning to this one. */
export function useFreshIdLists(): void {
  const lastReload = useRef(-Infinity);

  useOnForeground(() => {
    if (getSignInState() !== 'in' || Date.now() - lastReload.current < LEAST_PAUSE_MS) return;
    lastReload.current = Date.now();
    void reloadIdLists();
  });
}
