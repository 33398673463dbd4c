import { SCREEN, useAppNavigation } from '@/navigation';

/**
 * Leaves the follow-up for the listing's page. After a lead from a card there is none below: `popTo` then puts
 * one in the follow-up's place, so that Back leads to the list and not to the questions.
 */
export function useReturnToListing(listingId: string) {
  const navigation = useAppNavigation();

  // Merged, the page keeps what the card that opened it knew.
  return () => navigation.popTo(SCREEN.LISTING_DETAILS, { listingId }, { merge: true });
}
