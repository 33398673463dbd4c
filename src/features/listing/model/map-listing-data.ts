import { PublicationStatus, type ListingFragment } from '@/graphql';
import { compact } from '@/utils/list';

import type { ListingItem } from './listing-item';
import type { Sparse } from './sparse';
import { readStatusSummary } from './status';

/** A full or summary listing record. */
type ListingRecord = Pick<ListingFragment, 'listingId' | 'statusSummary'> &
  Partial<Pick<ListingFragment, 'tags'>> &
  Sparse<
    Pick<
      ListingFragment,
      'branchV2' | 'counts' | 'displayAddress' | 'imagePreview' | 'pricing' | 'publicationStatus' | 'title'
    > & { branch: ListingFragment['branch'] & { phone: string; branchId: string | number } }
  >;

export function mapListingDataToListingItem(listing: ListingRecord): ListingItem {
  const { branch, counts, imagePreview, pricing } = listing;

  return {
    listingId: listing.listingId,
    title: listing.title || '',
    address: listing.displayAddress || '',
    imageUris: imagePreview?.src ? [imagePreview.src] : [],
    agent: {
      logoUri: branch?.logoUrl || '',
      branchId: String(branch?.branchId || ''),
      branchName: branch?.name || '',
      phone: branch?.phone || '',
      isDeveloper: listing.branchV2?.isDeveloper || false,
    },
    attributes: {
      bedrooms: counts?.numBedrooms || undefined,
      bathrooms: counts?.numBathrooms || undefined,
      livingRooms: counts?.numLivingRooms || undefined,
    },
    pricing: {
      value: pricing?.internalValue ?? undefined,
      qualifier: pricing?.qualifier || '',
      qualifierLabel: pricing?.priceQualifierLabel || '',
      label: pricing?.label || '',
    },
    tags: compact(listing.tags),
    isExpired: listing.publicationStatus === PublicationStatus.Expired,
    publicationStatus: listing.publicationStatus ?? undefined,
    statusSummary: readStatusSummary(listing),
  };
}
