import { notifyFailure } from '@/design-system/toast';
import { ALL_HIDDEN_LISTING_IDS, USER } from '@/graphql';
import { isSignedIn } from '@/services/current-user';
import { inTurn, onSessionChange, readBack } from '@/services/network';
import { createListeners } from '@/utils/listeners';

import { hiddenIds, noteStored } from './hidden-list';
import { sendHide, sendUnhide } from './requests';
import { retryMutation } from './retry-mutation';

/** What the user has changed about one listing, for as long as a request of it is on its way. */
type Change = {
  /** The last choice, which is what the screen shows. */
  isHidden: boolean;
  pending: number;
};

const changes = new Map<string, Change>();

/** The server stores reasons but never tells them, so they last for as long as the user is signed in. */
const reasons = new Map<string, string>();

const listeners = createListeners();

export function subscribeToHidden(listener: () => void): () => void {
  const stops = [listeners.subscribe(listener), hiddenIds.subscribe(listener)];
  return () => stops.forEach((stop) => stop());
}

export const isListingHidden = (listingId: string): boolean =>
  changes.get(listingId)?.isHidden ?? hiddenIds.get().has(listingId);

export const getHideReason = (listingId: string): string | undefined =>
  isListingHidden(listingId) ? reasons.get(listingId) : undefined;

/** From here on the screen shows what the server holds. Where that is not the last choice, the user is told. */
function endChange(listingId: string, wanted: boolean): void {
  changes.delete(listingId);
  const isHidden = isListingHidden(listingId);
  if (isHidden !== wanted)
    notifyFailure(wanted ? 'We couldn’t hide that home.' : 'We couldn’t unhide that home.');
  if (!isHidden) reasons.delete(listingId);
  listeners.notify();
}

function change(listingId: string, isHidden: boolean, request: () => Promise<void>): void {
  // Signed out, it stays on the screen, until the list of a sign-in replaces it.
  if (!isSignedIn()) {
    noteStored(listingId, isHidden);
    listeners.notify();
    return;
  }

  const current: Change = changes.get(listingId) ?? { isHidden, pending: 0 };
  changes.set(listingId, current);
  current.isHidden = isHidden;
  current.pending += 1;

  const isWanted = () => changes.get(listingId) === current;
  void inTurn(`hidden ${listingId}`, async () => {
    const isStored = await retryMutation(request, isWanted);
    if (!isStored && isWanted()) {
      // The server may have ended the session, which a refusal here doesn't say.
      void readBack({ query: USER });
      // The answers alone may have been lost.
      await readBack({ query: ALL_HIDDEN_LISTING_IDS });
    }
    if (!isWanted()) return;
    if (isStored) noteStored(listingId, isHidden);
    current.pending -= 1;
    if (current.pending === 0) endChange(listingId, current.isHidden);
  });
  listeners.notify();
}

export function hideListing(listingId: string): void {
  change(listingId, true, () => sendHide(listingId));
}

export function unhideListing(listingId: string): void {
  change(listingId, false, () => sendUnhide(listingId));
}

/** The reason travels in a hide of its own, so it also hides a listing whose first hide has failed. */
export function setHideReason(listingId: string, reason: string): void {
  reasons.set(listingId, reason);
  change(listingId, true, () => sendHide(listingId, reason));
}

// What is under way stops, with no further attempt and no undo, and what the user said is forgotten.
onSessionChange(() => {
  changes.clear();
  reasons.clear();
  listeners.notify();
});
