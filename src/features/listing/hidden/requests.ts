import { HiddenListingReason, HIDE_LISTING, UNHIDE_LISTING } from '@/graphql';
import { send } from '@/services/network';

function isValidHiddenListingReason(reason: unknown): reason is HiddenListingReason {
  return Object.values<unknown>(HiddenListingReason).includes(reason);
}

/** Rejects unless the server has stored it. A reason that the server does not know is left out. */
export async function sendHide(listingId: string, reason?: unknown): Promise<void> {
  await send(HIDE_LISTING, { input: { listingId, ...(isValidHiddenListingReason(reason) && { reason }) } });
}

export async function sendUnhide(listingId: string): Promise<void> {
  await send(UNHIDE_LISTING, { listingId });
}
