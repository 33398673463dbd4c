import { logger } from '@/utils/logger';

import { client } from './client';
import { getErrorKind } from './errors';

/**
 * Empties the cache and lets the open screens load again. `onEmptied` runs between the two, since the
 * loading can take as long as a time-out. Never rejects.
 */
export async function resetCache(onEmptied?: () => void): Promise<void> {
  const stopListening = client.onResetStore(async () => onEmptied?.());
  try {
    await client.resetStore();
  } catch (error) {
    // The cache is emptied first, so only the loading again has failed, and each screen shows that itself.
    logger.warning('Could not reload after the store reset; the user is still signed out', {
      kind: getErrorKind(error),
    });
  } finally {
    stopListening();
  }
}
