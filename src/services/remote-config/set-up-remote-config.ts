/*
 * Fetches and activates the remote settings, handing over the app's defaults. A client that
 * reports an earlier activation only causes a warning; any other failure reaches the caller.
 */
import { ERROR_MESSAGE } from '@/config';
import { remoteConfigClient } from '@/platform/vendors/remote-config';
import { logger } from '@/utils/logger';

import { REMOTE_CONFIG_DEFAULT_VALUES } from './default-values';

const SETTINGS = { minimumFetchIntervalMillis: 3_600_000, fetchTimeoutMillis: 5000 };

function isRemoteConfigError(value: unknown): value is { message: unknown } {
  return typeof value === 'object' && value !== null && 'message' in value;
}

export async function setUpRemoteConfig(): Promise<void> {
  try {
    await remoteConfigClient.fetchAndActivate(REMOTE_CONFIG_DEFAULT_VALUES, SETTINGS);
  } catch (error) {
    // The message text alone decides, so a thrown value without one is passed on.
    if (!isRemoteConfigError(error) || error.message !== ERROR_MESSAGE.CONFIG_ALREADY_ACTIVATED) throw error;
    logger.warning(ERROR_MESSAGE.CONFIG_ALREADY_ACTIVATED);
  }
}
