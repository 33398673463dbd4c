import {
  filterSavedListings,
  type SavedListingFilters,
  type SavedListingSummary,
} from './filter-saved-listings';

const listings: SavedListingSummary[] = [
  { listingId: 'sale', lifeCycleStatus: 'for_sale', publicationStatus: 'Live' },
  { listingId: 'rent', lifeCycleStatus: 'to_rent', publicationStatus: 'Live' },
  { listingId: 'offer', lifeCycleStatus: 'sale_under_offer', publicationStatus: 'Live' },
  { listingId: 'reserved', lifeCycleStatus: 'rent_under_offer', publicationStatus: 'Live' },
  { listingId: 'sold', lifeCycleStatus: 'sold', publicationStatus: 'Live' },
  { listingId: 'let', lifeCycleStatus: 'rented', publicationStatus: 'Live' },
  { listingId: 'expired', lifeCycleStatus: 'for_sale', publicationStatus: 'Expired' },
];

test.each<[SavedListingFilters, string]>([
  [{}, 'sale rent offer reserved sold let expired'],
  [{ listingStatus: 'sale' }, 'sale expired'],
  [{ listingStatus: 'rent' }, 'rent'],
  [{ listingAvailability: 'available' }, 'sale rent'],
  [{ listingAvailability: 'unAvailable' }, 'offer reserved sold let expired'],
  [{ listingStatus: 'sale', listingAvailability: 'unAvailable' }, 'expired'],
  [{ listingContactStatus: 'contacted' }, 'rent'],
  [{ listingContactStatus: 'notContacted' }, 'sale offer reserved sold let expired'],
])('%j keeps %s', (filters, kept) => {
  const passed = filterSavedListings({ listings, filters, contactedListings: ['rent'] });
  expect(passed.map(({ listingId }) => listingId).join(' ')).toBe(kept);
});
