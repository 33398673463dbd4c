import { SEARCH_RESULTS_LISTINGS_PER_PAGE, SEARCH_RESULTS_REGULAR_LISTINGS_PER_PAGE } from '@/config';
import type { AdPlacement } from '@/features/common/ads';
import type { ListingItem, SearchResultsData } from '@/features/listing/model';
import { chunk, uniqBy } from '@/utils/list';

export type ListingRow = ListingItem & { type: 'listing' };

/** A row that the ad placement puts after a listing. */
export type InjectedItem =
  | { type: 'ad'; listingId: string; slotPosition: number }
  | { type: 'new_homes_listing_carousel' | 'experian_ad'; listingId: string };

/** One row of the results. Each kind has its own `type`, by which views are recycled, and a `listingId` as key. */
export type SearchResultsListItem = ListingRow | InjectedItem;

const deduplicateListings = (listings: readonly ListingItem[]) =>
  uniqBy(listings, ({ listingId }) => listingId);

/** Puts one featured listing ahead of each page's run of regular ones. Those left without a run are dropped. */
export function getCombinedListings(
  regular: readonly ListingItem[],
  featured: readonly ListingItem[],
): ListingItem[] {
  const leaders = deduplicateListings(featured);
  const others = deduplicateListings([...leaders, ...regular]).slice(leaders.length);

  return chunk(others, SEARCH_RESULTS_REGULAR_LISTINGS_PER_PAGE).flatMap((run, index) => {
    const leader = leaders[index];
    return leader ? [leader, ...run] : run;
  });
}

const isListingRow = (listing: ListingItem): listing is ListingRow => listing.type === 'listing';

/** A searched listing serves as its own row, so its card is not drawn again when a page is added. */
export function buildRows(listings: readonly ListingItem[], placement: AdPlacement): SearchResultsListItem[] {
  const rows: SearchResultsListItem[] = [];
  let slotPosition = 0;

  listings.forEach((listing, index) => {
    rows.push(isListingRow(listing) ? listing : { ...listing, type: 'listing' });

    if (placement.shouldInjectAd(index)) {
      rows.push({ type: 'ad', listingId: `ad_index_${rows.length}`, slotPosition: ++slotPosition });
    } else if (placement.shouldInjectNewHomesExperiment(index)) {
      rows.push({
        type: 'new_homes_listing_carousel',
        listingId: `new_homes_listing_carousel_${rows.length}`,
      });
    } else if (placement.shouldInjectExperianAd(index)) {
      rows.push({ type: 'experian_ad', listingId: `experian_ad_index_${rows.length}` });
    }
  });
  return rows;
}

export const isInjectedRow = (row: SearchResultsListItem): row is InjectedItem =>
  row.type === 'ad' || row.type === 'experian_ad' || row.type === 'new_homes_listing_carousel';

export const getRowType = (row: SearchResultsListItem) => row.type;

export const getRowKey = (row: SearchResultsListItem) => `${row.type}_${row.listingId}`;

export function hasNextPage({ pageNumber, totalResults }: SearchResultsData['pagination']): boolean {
  return pageNumber < totalResults / SEARCH_RESULTS_LISTINGS_PER_PAGE;
}
