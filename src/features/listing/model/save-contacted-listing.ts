import { REACTIVE_VARIABLE } from '@/services/network';

/** Remembers that the user has called or e-mailed the agent about this listing. */
export function saveContactedListing(listingId: string): void {
  const { contactedListings } = REACTIVE_VARIABLE;
  const contacted = contactedListings();
  if (!contacted.includes(listingId)) contactedListings([...contacted, listingId]);
}
