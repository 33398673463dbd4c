import { useEffect } from 'react';

import { hasStoppedPressing, TAP } from '@/utils/second-tap';

import { useLatest } from './use-latest';

/**
 * Runs `action` every two seconds while `waiting` is set, but never within two seconds of a press: for what would move the
 * controls that the user is pressing. Another value of `waiting` starts the time anew.
 */
export function useAfterPresses(waiting: unknown, action: () => void): void {
  const latest = useLatest(action);

  useEffect(() => {
    if (!waiting) return;
    const timer = setInterval(() => hasStoppedPressing() && latest.current(), TAP.PAUSE);
    return () => clearInterval(timer);
  }, [waiting, latest]);
}
