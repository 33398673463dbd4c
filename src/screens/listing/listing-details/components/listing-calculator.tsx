import { isPOA } from '@/features/listing/model';
import { MortgageCalculator } from '@/features/property/mortgage';

import { getPageTaxonomy, type ListingDetails } from '../listing-details';
import type { ListingSectionProps } from '../section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from '../test-ids';
import { useAnchors } from '../viewport';

/** Not while its value is undefined, as after a failure: the calculator would begin with £0. */
export const isPriceShown = ({ pricing }: ListingDetails) =>
  Boolean(pricing?.label) && pricing?.internalValue !== undefined && !isPOA(pricing?.label);

export function ListingCalculator({ listing }: ListingSectionProps) {
  const { mortgageCalculator } = useAnchors();
  if (!isPriceShown(listing)) return null;

  return (
    <MortgageCalculator
      ref={mortgageCalculator}
      testID={TEST_ID.mortgageCalculator}
      screen="listing-details"
      section={listing.section}
      price={listing.pricing?.internalValue ?? 0}
      analytics={getPageTaxonomy(listing)}
    />
  );
}
