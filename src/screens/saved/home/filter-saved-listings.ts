import { isThePropertyAvailable } from '@/features/listing/model';
import { ListingStatus, type SavedListingSummaryFragment } from '@/graphql';

export type SavedListingSummary = Pick<
  SavedListingSummaryFragment,
  'listingId' | 'lifeCycleStatus' | 'publicationStatus'
>;

export const ListingStatusFilter = { sale: 'For sale', rent: 'To rent' } as const;
export const AvailabilityFilter = { available: 'Available', unAvailable: 'Unavailable' } as const;
export const ContactedStatusFilter = { contacted: 'Contacted', notContacted: 'Not contacted' } as const;

export type SavedListingFilters = {
  listingStatus?: keyof typeof ListingStatusFilter;
  listingAvailability?: keyof typeof AvailabilityFilter;
  listingContactStatus?: keyof typeof ContactedStatusFilter;
};

const ON_THE_MARKET = { sale: ListingStatus.ForSale, rent: ListingStatus.ToRent };

/** A home under offer, sold or let is neither. */
function isForSaleOrToRent(listing: SavedListingSummary, filter: SavedListingFilters['listingStatus']) {
  return !filter || listing.lifeCycleStatus === ON_THE_MARKET[filter];
}

export function filterSavedListings({
  listings,
  filters: { listingStatus, listingAvailability, listingContactStatus },
  contactedListings,
}: {
  listings: readonly SavedListingSummary[];
  filters: SavedListingFilters;
  contactedListings: readonly string[];
}): SavedListingSummary[] {
  const contacted = new Set(contactedListings.map(String));

  return listings.filter(
    (listing) =>
      isForSaleOrToRent(listing, listingStatus) &&
      (!listingAvailability || isThePropertyAvailable(listing) === (listingAvailability === 'available')) &&
      (!listingContactStatus || contacted.has(listing.listingId) === (listingContactStatus === 'contacted')),
  );
}
