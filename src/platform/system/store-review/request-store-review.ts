import { openStorePage } from '@/platform/system/external-link';

/** Asks for the Play Store's own rating sheet. Whether that shows is the store's decision. */
export async function requestStoreReview(): Promise<void> {
  const storeReview = require('expo-store-review') as typeof import('expo-store-review');
  if (await storeReview.isAvailableAsync()) await storeReview.requestReview();
  else await openStorePage();
}
