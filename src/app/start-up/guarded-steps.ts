import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

const STEP_TIMEOUT_MS = 5000;

/** When several services hang, their time-outs must not add up: the steps share this much waiting. */
const SHARED_BUDGET_MS = 6000;

/** What a step still gets once the budget is spent; enough for one that works. */
const LAST_CHANCE_MS = 200;

/** Runs a task, and answers whether it succeeded in time. Never rejects. */
export type Step = (name: string, task: () => unknown, options?: { quiet?: boolean }) => Promise<boolean>;

/** Steps that report their failure and let start-up go on. One that is given up on keeps running. */
export function createGuardedSteps(): Step {
  const deadline = Date.now() + SHARED_BUDGET_MS;

  return async (name, task, { quiet = false } = {}) => {
    const limit = Math.min(STEP_TIMEOUT_MS, Math.max(deadline - Date.now(), LAST_CHANCE_MS));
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
