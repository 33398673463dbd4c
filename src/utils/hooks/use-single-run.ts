import { useCallback, useRef } from 'react';

import { logger } from '../logger';
import { useLatest } from './use-latest';

/**
 * Wraps a press handler so that further presses are dropped until it has settled.
 * Nobody awaits a press, so a failure that the handler lets through is reported here.
 */
export function useSingleRun<Args extends unknown[]>(
  handler: (...args: Args) => unknown,
): (...args: Args) => Promise<void> {
  const latestHandler = useLatest(handler);
  const isRunning = useRef(false);

  return useCallback(
    async (...args) => {
      if (isRunning.current) return;
      isRunning.current = true;
      try {
        await latestHandler.current(...args);
      } catch (error) {
        logger.captureException(error);
      } finally {
        isRunning.current = false;
      }
    },
    [latestHandler],
  );
}
