import { useCallback, useEffect } from 'react';

import type { ContactKind } from '@/features/listing/lead-buttons';
import type { ListingItem } from '@/features/listing/model';
import type { ListingSearch } from '@/features/search/results';
import { useAnalytics } from '@/services/analytics';
import { useIsOnShow, useLatest } from '@/utils/hooks';

import {
  impressionsListingIdCount,
  RESULTS_TAXONOMY,
  trackContactPressed,
  trackListingPressed,
  trackListingViewed,
} from './results-analytics';

/** Reports the page view, and gives the list handlers that never change, so that no row redraws for them. */
export function useResultsAnalytics(
  { data, renewals, topLeadListingIds }: ListingSearch,
  findingMethod?: string,
) {
  const taxonomy = data.analyticsTaxonomy;

  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: { ...taxonomy, ...RESULTS_TAXONOMY, ...(findingMethod && { finding_method: findingMethod }) },
    ready: Boolean(taxonomy.brand),
  });

  // Not by the answer, which grows with each page.
  useEffect(() => impressionsListingIdCount.clear(), [taxonomy.url, renewals]);

  const report = useLatest((track: typeof trackListingViewed, listing: ListingItem, index: number) =>
    track({ listing, index, isTopLead: topLeadListingIds.includes(Number(listing.listingId)) }, taxonomy),
  );

  // A covered list goes on reporting what is in view, as when its next page comes.
  const isOnShow = useLatest(useIsOnShow());

  return {
    onViewListing: useCallback(
      (listing: ListingItem, index: number) => {
        if (isOnShow.current) report.current(trackListingViewed, listing, index);
      },
      [isOnShow, report],
    ),
    onSelectListing: useCallback(
      (listing: ListingItem, index: number) => report.current(trackListingPressed, listing, index),
      [report],
    ),
    onPressContactAgent: useCallback(
      (listing: ListingItem, index: number, kind: ContactKind) =>
        report.current((shown, search) => trackContactPressed(shown, search, kind), listing, index),
      [report],
    ),
  };
}
