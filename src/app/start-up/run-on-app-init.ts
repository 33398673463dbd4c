import { startSplashTime } from '@/features/common/arrival';
import { setupScreenOrientation } from '@/platform/system/orientation';
import { initialiseAttAuthorisationStatus, setCookiePreferencesForAnalytics } from '@/services/analytics';
import { fixVariants, setSentryFeatureFlags } from '@/services/flags';
import { initializeIterableEarly } from '@/services/messaging';
import {
  migrateSearchProfileScoreRemapping,
  migrateSearchProfileToPartialScores,
} from '@/services/search-profile';
import { setupGoogleSigninSDK } from '@/services/sign-in';
import { removeExpiredNuskLeadData } from '@/state/serious-buyer';
import { initEncryptedStorage, initSessionStorage, storage, StorageKeys } from '@/storage';
import { logger } from '@/utils/logger';

import { initializeAnalytics } from './initialize-analytics';
import { step } from './step';

/** Left behind by earlier versions. */
function cleanupCloudflareStorage(): void {
  storage.remove(StorageKeys.CLOUDFLARE_CHALLENGE);
  storage.remove(StorageKeys.CLOUDFLARE_CLEARANCE);
}

/** Brings stores and services into a known state before the first screen is chosen. Never rejects. */
export async function runOnAppInit(): Promise<void> {
  startSplashTime();
  const openSessionStore = step('session store', initSessionStorage);

  await step('stale keys', cleanupCloudflareStorage);
  await step('saved-search notes', () => storage.remove(StorageKeys.SAVED_SEARCH_NOTES));
  await step('search profile', migrateSearchProfileToPartialScores);
  await step('search profile scores', migrateSearchProfileScoreRemapping);
  await step('encrypted store', () => {
    initEncryptedStorage().then(removeExpiredNuskLeadData).catch(logger.captureException);
  });
  await initializeAnalytics().catch(logger.captureException);
  await step('Google sign-in', setupGoogleSigninSDK);
  await step('tracking authorisation', initialiseAttAuthorisationStatus);
  // Needs the tracking authorisation from above.
  await step('analytics consent', setCookiePreferencesForAnalytics);
  await step('marketing messaging', initializeIterableEarly);
  await step('screen orientation', setupScreenOrientation);
  await step('variants', fixVariants);
  await step('crash-report flags', setSentryFeatureFlags);
  // From the first screen on, the app asks for the session without waiting.
  await openSessionStore;
}
