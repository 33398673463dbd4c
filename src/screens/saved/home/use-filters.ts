import { useReactiveVar } from '@apollo/client/react';
import { useMemo, useState } from 'react';

import { REACTIVE_VARIABLE } from '@/services/network';

import {
  filterSavedListings,
  type SavedListingFilters,
  type SavedListingSummary,
} from './filter-saved-listings';

export function useFilters(summaries: readonly SavedListingSummary[]) {
  const [filters, updateFilters] = useState<SavedListingFilters>({});
  const contactedListings = useReactiveVar(REACTIVE_VARIABLE.contactedListings);

  const listings = useMemo(
    () => filterSavedListings({ listings: summaries, filters, contactedListings }),
    [summaries, filters, contactedListings],
  );

  return { filters, updateFilters, listings };
}
