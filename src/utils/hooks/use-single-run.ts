import { useCallback, useRef } from 'react';

import { logger } from '../logger';
import { useLatest } from './use-latest';

/**
 * Wraps a handler that several controls, the keyboard or Back can call, so that further calls are dropped until it has
 * settled. The screen may show another record by then: name that as `subject`, and a press for another one counts. No
 * caller awaits a press, so a failure that the handler lets through is reported here.
 */
export function useSingleRun<Args extends unknown[]>(
  handler: (...args: Args) => unknown,
  subject?: string,
): (...args: Args) => void {
  const latest = useLatest({ handler, subject });
  const running = useRef<{ subject?: string }>(null);

  return useCallback(
    (...args) => {
      const press = { subject: latest.current.subject };
      if (running.current && running.current.subject === press.subject) return;
      running.current = press;
      const run = async () => latest.current.handler(...args);
      run()
        .catch(logger.captureException)
        .finally(() => {
          if (running.current === press) running.current = null;
        });
    },
    [latest],
  );
}
