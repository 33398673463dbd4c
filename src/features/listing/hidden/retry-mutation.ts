import { getErrorKind } from '@/services/network';
import { delay } from '@/utils/async';
import { logger } from '@/utils/logger';

const RETRIES = 2;
const RETRY_DELAY_MS = 500;

/** Answers whether an attempt succeeded. Once it is no longer wanted, it gives up without a word. */
export async function retryMutation(request: () => Promise<void>, isWanted: () => boolean): Promise<boolean> {
  for (let attempt = 0; isWanted(); attempt++) {
    try {
      await request();
      return true;
    } catch (error) {
      // There is no further attempt after a timeout: the user has waited long enough.
      if (attempt === RETRIES || getErrorKind(error) === 'timeout') {
        logger.error('Mutation failed after retries', { error });
        break;
      }
      await delay(RETRY_DELAY_MS);
    }
  }
  return false;
}
