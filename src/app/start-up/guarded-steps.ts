import { shareTime, withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

const STEP_TIMEOUT_MS = 5000;

/** For the waiting of all steps together. */
const SHARED_BUDGET_MS = 6000;

/** Runs a task, and answers whether it succeeded in time. Never rejects. */
export type Step = (name: string, task: () => unknown, options?: { quiet?: boolean }) => Promise<boolean>;

/** Steps that report their failure and let start-up go on. One that is given up on keeps running. */
export function createGuardedSteps(): Step {
  const getTimeLeft = shareTime(SHARED_BUDGET_MS);

  return async (name, task, { quiet = false } = {}) => {
    const limit = Math.min(STEP_TIMEOUT_MS, getTimeLeft());
    try {
      await withTimeout(Promise.resolve(task()), limit);
      return true;
    } catch (error) {
      if (!quiet) {
        logger.error('[useAppSetup] Error occurred during app setup', { step: name });
        logger.captureException(error, { step: name });
      }
      return false;
    }
  };
}
