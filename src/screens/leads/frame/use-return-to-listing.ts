import { SCREEN, useAppNavigation, type ListingDetailsRouteParams } from '@/navigation';

/**
 * Leaves the follow-up for the listing's page. After a lead from a card there is none below, or only another home's. A
 * new one then takes the follow-up's place, so that Back leads to the list and not to the questions.
 */
export function useReturnToListing(listingId: string) {
  const navigation = useAppNavigation();

  return () => {
    const page = navigation.getState().routes.findLast(({ name }) => name === SCREEN.LISTING_DETAILS);
    const shown = page?.params as ListingDetailsRouteParams | undefined;
    // Merged, the page keeps what the card that opened it knew.
    if (shown?.listingId === listingId)
      navigation.popTo(SCREEN.LISTING_DETAILS, { listingId }, { merge: true });
    else navigation.replace(SCREEN.LISTING_DETAILS, { listingId });
  };
}
