import { getSplashTimeLeft } from '@/features/common/arrival';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

const STEP_TIMEOUT_MS = 5000;

/**
 * Runs a task, and answers whether it succeeded in time. It reports a failure and lets the start go on; a task that is
 * given up on keeps running. Never rejects.
 */
export async function step(name: string, task: () => unknown, { quiet = false } = {}): Promise<boolean> {
  try {
    await withTimeout(Promise.resolve(task()), Math.min(STEP_TIMEOUT_MS, getSplashTimeLeft()));
    return true;
  } catch (error) {
    if (!quiet) {
      logger.error('[useAppSetup] Error occurred during app setup', { step: name });
      logger.captureException(error, { step: name });
    }
    return false;
  }
}
