import { notifyFailure } from '@/design-system/toast';
import { isSignedIn } from '@/services/current-user';
import { guardSecondTap } from '@/utils/second-tap';

import { editHidden, getHideReason, isListingHidden } from './hidden-store';
import { sendHide, sendUnhide } from './requests';
import { retryMutation } from './retry-mutation';

/** The changes of one listing since the user signed in. */
type Changes = {
  /** They go out one after the other, so that the user's last choice is also the server's last. */
  queue: Promise<void>;
  pending: number;
  /** Whether it was hidden before the first of them. */
  wasHidden: boolean;
  /** Whether the last one that the server accepted left it hidden. */
  accepted?: boolean;
  /** The reason that an unhide took away, for the case that the unhide fails. */
  lostReason?: string;
};

const changesByListing = new Map<string, Changes>();

/** Takes back a hide or unhide that the server never accepted, and says so. */
function showWhatServerHolds(listingId: string, { accepted, wasHidden, lostReason }: Changes) {
  const isHidden = accepted ?? wasHidden;
  if (isHidden === isListingHidden(listingId)) return;

  notifyFailure();
  editHidden(({ hiddenIds, reasons }) => {
    if (isHidden) hiddenIds.add(listingId);
    else hiddenIds.delete(listingId);
    if (isHidden && lostReason !== undefined && !reasons.has(listingId)) reasons.set(listingId, lostReason);
  });
}

/** Call it before the change is shown, as it notes what to go back to. Signed out, changes stay on the screen. */
function send(listingId: string, hides: boolean, request: () => Promise<void>) {
  if (!isSignedIn()) return;

  const changes = changesByListing.get(listingId) ?? {
    queue: Promise.resolve(),
    pending: 0,
    wasHidden: isListingHidden(listingId),
  };
  changesByListing.set(listingId, changes);
  changes.pending += 1;
  if (!hides) changes.lostReason = getHideReason(listingId);

  const isWanted = () => changesByListing.get(listingId) === changes;
  changes.queue = changes.queue.then(async () => {
    if (await retryMutation(request, isWanted)) changes.accepted = hides;
    changes.pending -= 1;
    if (changes.pending === 0 && isWanted()) showWhatServerHolds(listingId, changes);
  });
}

export function hideListing(listingId: string): void {
  guardSecondTap();
  send(listingId, true, () => sendHide(listingId));
  editHidden(({ hiddenIds }) => hiddenIds.add(listingId));
}

export function unhideListing(listingId: string): void {
  guardSecondTap();
  send(listingId, false, () => sendUnhide(listingId));
  editHidden(({ hiddenIds, reasons }) => {
    hiddenIds.delete(listingId);
    reasons.delete(listingId);
  });
}

/** The reason travels in a hide of its own, so it also hides a listing whose first hide has failed. */
export function setHideReason(listingId: string, reason: string): void {
  send(listingId, true, () => sendHide(listingId, reason));
  editHidden(({ hiddenIds, reasons }) => {
    hiddenIds.add(listingId);
    reasons.set(listingId, reason);
  });
}

/** Replaces what was hidden by the server's list. Changes made while the list was on its way are newer, and stay. */
export function applyServerList(listingIds: readonly string[]): void {
  editHidden(({ hiddenIds }) => {
    const next = new Set(listingIds);
    for (const [listingId, changes] of changesByListing) {
      changes.wasHidden = next.has(listingId);
      const isHidden =
        changes.pending > 0 ? hiddenIds.has(listingId) : (changes.accepted ?? changes.wasHidden);
      if (isHidden) next.add(listingId);
      else next.delete(listingId);
    }
    hiddenIds.clear();
    next.forEach((listingId) => hiddenIds.add(listingId));
  });
}

export function addMigratedListings(listingIds: readonly string[]): void {
  editHidden(({ hiddenIds }) => {
    // What the user has chosen in the meantime stands.
    listingIds.filter((id) => !changesByListing.has(id)).forEach((id) => hiddenIds.add(id));
  });
}

/** Stops what is under way: no further attempt, and no undo. */
export function abandonChanges(): void {
  changesByListing.clear();
}

export function forgetHiddenListings(): void {
  abandonChanges();
  editHidden(({ hiddenIds, reasons }) => {
    hiddenIds.clear();
    reasons.clear();
  });
}
