import { logger } from '@/utils/logger';

import { client } from './client';
import { getErrorKind } from './errors';
import { REACTIVE_VARIABLE } from './reactive-variables';
import { clearSession } from './session';

/**
 * Leaves nothing of the user in this layer, and lets the open screens load again as signed out.
 * The cookie preferences belong to the device and stay. Never rejects.
 */
export async function forgetUser(): Promise<void> {
  clearSession();
  REACTIVE_VARIABLE.myHome(undefined);
  REACTIVE_VARIABLE.contactedListings([]);
  try {
    await client.resetStore();
  } catch (error) {
    // The cache is emptied first, so only the loading again has failed, and each screen shows that itself.
    logger.warning('Could not reload after the store reset; the user is still signed out', {
      kind: getErrorKind(error),
    });
  }
}
