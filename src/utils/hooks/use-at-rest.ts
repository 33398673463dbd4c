import { useEffect } from 'react';

import { isAtRest, TAP } from '@/utils/second-tap';

import { useLatest } from './use-latest';

/**
 * Runs `settle` once the user has pressed nothing for a while, as long as something waits for it. Another value of
 * `waiting` starts that time anew.
 */
export function useAtRest(waiting: unknown, settle: () => void): void {
  const latest = useLatest(settle);

  useEffect(() => {
    if (!waiting) return;
    const timer = setInterval(() => isAtRest() && latest.current(), TAP.REST);
    return () => clearInterval(timer);
  }, [waiting, latest]);
}
