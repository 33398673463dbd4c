import { useCallback, useRef } from 'react';

import { logger } from '../logger';
import { useLatest } from './use-latest';

/**
 * Wraps a press handler so that further presses are dropped until it has settled. A list gives its buttons to
 * other things as it scrolls: what the press is about is the `subject`, and a press for another one always counts.
 * Nobody awaits a press, so a failure that the handler lets through is reported here.
 */
export function useSingleRun<Args extends unknown[]>(
  handler: (...args: Args) => unknown,
  subject?: string,
): (...args: Args) => Promise<void> {
  const latest = useLatest({ handler, subject });
  const running = useRef<{ subject?: string }>(null);

  return useCallback(
    async (...args) => {
      const run = { subject: latest.current.subject };
      if (running.current && running.current.subject === run.subject) return;
      running.current = run;
      try {
        await latest.current.handler(...args);
      } catch (error) {
        logger.captureException(error);
      } finally {
        if (running.current === run) running.current = null;
      }
    },
    [latest],
  );
}
