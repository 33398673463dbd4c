import { useEffect } from 'react';

import { hasStoppedPressing, TAP } from '@/utils/second-tap';

import { useLatest } from './use-latest';

/**
 * Runs `action` once the user has pressed nothing for two seconds, for what would move the controls being pressed. It
 * does so again and again while `waiting` is set, and starts the time anew when that changes.
 */
export function useAfterPresses(waiting: unknown, action: () => void): void {
  const latest = useLatest(action);

  useEffect(() => {
    if (!waiting) return;
    const timer = setInterval(() => hasStoppedPressing() && latest.current(), TAP.PAUSE);
    return () => clearInterval(timer);
  }, [waiting, latest]);
}
