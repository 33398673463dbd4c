import { openStorePage } from '@/platform/system/external-link';
import { logger } from '@/utils/logger';

/** Asks for the Play Store's own rating sheet. Whether that shows is the store's decision. */
export async function requestStoreReview(): Promise<void> {
  const storeReview = require('expo-store-review') as typeof import('expo-store-review');
  try {
    if (await storeReview.isAvailableAsync()) return await storeReview.requestReview();
  } catch (error) {
    logger.captureException(error);
  }
  await openStorePage();
}
