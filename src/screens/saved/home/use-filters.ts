import { useMemo, useState } from 'react';

import {
  filterSavedListings,
  type SavedListingFilters,
  type SavedListingSummary,
} from './filter-saved-listings';
import { useContactedListings } from '@/features/listing/model';

export function useFilters(summaries: readonly SavedListingSummary[]) {
  const [filters, updateFilters] = useState<SavedListingFilters>({});
  const contactedListings = useContactedListings();

  const listingIds = useMemo(
    () =>
      filterSavedListings({ listings: summaries, filters, contactedListings }).map(
        ({ listingId }) => listingId,
      ),
    [summaries, filters, contactedListings],
  );

  return { filters, updateFilters, listingIds };
}
