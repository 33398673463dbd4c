import { useSyncExternalStore } from 'react';

import { onSessionChange } from '@/services/network';
import { createListeners } from '@/utils/listeners';

/** The listings that an enquiry is being sent about. Its form may be closed by then. */
let onTheirWay = new Set<string>();
const listeners = createListeners();

// The next user's form is free, and their enquiry isn't over when that of the last one ends.
onSessionChange(() => {
  onTheirWay = new Set();
  listeners.notify();
});

/** Until the enquiry has ended, no other form can send one about the same listing. */
export function useIsEnquiryOnItsWay(listingId: string): boolean {
  return useSyncExternalStore(listeners.subscribe, () => onTheirWay.has(listingId));
}

export async function noteEnquiry(listingId: string, enquiry: Promise<void>): Promise<void> {
  const ofThisUser = onTheirWay;
  ofThisUser.add(listingId);
  listeners.notify();
  await enquiry.finally(() => {
    ofThisUser.delete(listingId);
    listeners.notify();
  });
}
