import { useRef } from 'react';

import { loadHiddenList } from '@/features/listing/hidden';
import { getSignInState, reloadUser } from '@/services/current-user';
import { useOnForeground } from '@/utils/hooks';

/** A question of the system, or a glance at another app, also ends in a return. */
const LEAST_PAUSE_MS = 10_000;

/**
 * Mounted for the whole run: the user changes their records on other devices too, and finds that done on returning
 * to this one. A start and a sign-in ask for them anyway.
 */
export function RecordKeeper() {
  const lastReload = useRef(-Infinity);

  async function reload() {
    lastReload.current = Date.now();
    const answers = await Promise.all([reloadUser(), loadHiddenList()]);
    if (!answers.every(Boolean)) lastReload.current = -Infinity;
  }

  useOnForeground(() => {
    if (getSignInState() === 'in' && Date.now() - lastReload.current >= LEAST_PAUSE_MS) void reload();
  });
  return null;
}
