import { useSyncExternalStore } from 'react';

import { isSignedIn } from '@/services/current-user';
import { createListeners } from '@/utils/listeners';

// What the screen shows as hidden. It lasts for the app's run; the server keeps the lasting record.
const hiddenIds = new Set<string>();
const reasons = new Map<string, string>();

const { subscribe, notify } = createListeners();
let version = 0;

/** The only way to write, so that no change goes unseen. */
export function editHidden(
  edit: (stores: { hiddenIds: Set<string>; reasons: Map<string, string> }) => void,
): void {
  edit({ hiddenIds, reasons });
  version += 1;
  notify();
}

export const isListingHidden = (listingId: string): boolean => hiddenIds.has(listingId);
export const getHideReason = (listingId: string): string | undefined => reasons.get(listingId);

/** Counts up with every change. */
export function useHiddenVersion(): number {
  return useSyncExternalStore(subscribe, () => version);
}

/** Whether a signed-in user has hidden the listing. Unlike `useListings`, it ignores every other listing. */
export function useIsListingHidden(listingId: string): boolean {
  return useSyncExternalStore(subscribe, () => hiddenIds.has(listingId) && isSignedIn());
}
