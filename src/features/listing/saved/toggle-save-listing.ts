import { useSyncExternalStore } from 'react';

import { signInFirst } from '@/features/account/sign-in-first';
import { createListeners } from '@/utils/listeners';

import { isListingSaved } from './favourites-store';
import { saveListing, trackSaveEvent, unSaveListing, type SaveRequest } from './save-listing';

type ToggleRequest = SaveRequest & { listingStatus: 'saved' | 'un-saved' };

const PRESS_DEBOUNCE_MS = 500;

// Both belong to the listing and not to a button: a list gives its buttons to other listings as it
// scrolls, and one listing can have several buttons.
const changing = new Set<string>();
const waiting = new Map<string, ReturnType<typeof setTimeout>>();
const listeners = createListeners();

/** From the press to its answer, which the heart waits for before it changes. */
export function useIsToggling(listingId: string): boolean {
  return useSyncExternalStore(listeners.subscribe, () => waiting.has(listingId) || changing.has(listingId));
}

/** What every save control does. Ignored while a request for the same listing runs. Never rejects. */
export async function handleToggleSaveListing({ listingStatus, ...request }: ToggleRequest): Promise<void> {
  if (changing.has(request.listingId)) return;
  trackSaveEvent('Click Save Listing', request);

  changing.add(request.listingId);
  listeners.notify();
  await signInFirst({
    action: { type: 'save-listing', ...request },
    run: () => (listingStatus === 'saved' ? unSaveListing(request) : saveListing(request)),
  });
  changing.delete(request.listingId);
  listeners.notify();
}

/** Makes one toggle of a burst of presses. It runs even when the button has gone by then. */
export function toggleAfterLastPress(request: ToggleRequest): void {
  const { listingId, listingStatus } = request;
  if (changing.has(listingId)) return;

  clearTimeout(waiting.get(listingId));
  waiting.set(
    listingId,
    setTimeout(() => {
      waiting.delete(listingId);
      listeners.notify();
      // The press may have come just before the answer to the last one was drawn.
      if (isListingSaved(listingId) === (listingStatus === 'saved')) void handleToggleSaveListing(request);
    }, PRESS_DEBOUNCE_MS),
  );
  listeners.notify();
}
