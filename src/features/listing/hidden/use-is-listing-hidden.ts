import { useSyncExternalStore } from 'react';

import { isSignedIn } from '@/services/current-user';

import { isListingHidden, subscribeToHidden } from './changes';

/** Whether a signed-in user has hidden the listing. Unlike `useListings`, it ignores every other listing. */
export function useIsListingHidden(listingId: string): boolean {
  return useSyncExternalStore(subscribeToHidden, () => isListingHidden(listingId) && isSignedIn());
}
