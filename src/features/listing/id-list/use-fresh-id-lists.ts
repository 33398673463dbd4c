import { useRef } from 'react';

import { getSignInState } from '@/services/current-user';
import { useOnForeground } from '@/utils/hooks';

/** A question of the system, or a glance at another app, also ends in a return. */
const LEAST_PAUSE_MS = 10_000;

/** The user changes these lists on other devices too, and finds that done on returning to this one. */
export function useFreshIdLists(loads: readonly (() => Promise<unknown>)[]): void {
  const lastReload = useRef(-Infinity);

  async function reload() {
    lastReload.current = Date.now();
    const lists = await Promise.all(loads.map((load) => load()));
    if (lists.includes(undefined)) lastReload.current = -Infinity;
  }

  useOnForeground(() => {
    if (getSignInState() === 'in' && Date.now() - lastReload.current >= LEAST_PAUSE_MS) void reload();
  });
}
