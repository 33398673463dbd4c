import { SEARCH_RESULTS_LISTINGS_PER_PAGE, SEARCH_RESULTS_REGULAR_LISTINGS_PER_PAGE } from '@/config';
import type { AdPlacement } from '@/features/common/ads';
import type { ListingItem, SearchResultsData } from '@/features/listing/model';
import { chunk, uniqBy } from '@/utils/list';

type ListingRow = ListingItem & { type: 'listing' };

const SEMANTIC_FEEDBACK_ITEM = { type: 'semantic_feedback', listingId: 'semantic_feedback_card' } as const;

/** A row that stands after a listing. */
export type InjectedItem =
  | { type: 'ad'; listingId: string; slotPosition: number }
  | { type: 'new_homes_listing_carousel' | 'experian_ad'; listingId: string }
  | typeof SEMANTIC_FEEDBACK_ITEM;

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

export const isMatch = (listing: ListingItem) => Boolean(listing.semanticKeywordsMatch?.matchQuality);

/** Directly after the last home that matches the ideal features, if any does. */
export function insertSemanticFeedbackItem(
  rows: SearchResultsListItem[],
  enabled: boolean,
): SearchResultsListItem[] {
  const last = enabled ? rows.findLastIndex((row) => row.type === 'listing' && isMatch(row)) : -1;
  return last < 0 ? rows : rows.toSpliced(last + 1, 0, SEMANTIC_FEEDBACK_ITEM);
}

export const isSemanticFeedbackItem = (row: SearchResultsListItem) => row.type === 'semantic_feedback';

export const isInjectedRow = (row: SearchResultsListItem): row is InjectedItem => row.type !== 'listing';

export const getRowType = (row: SearchResultsListItem) => row.type;

export const getRowKey = (row: SearchResultsListItem) => `${row.type}_${row.listingId}`;

export function hasNextPage({ pageNumber, totalResults }: SearchResultsData['pagination']): boolean {
  return pageNumber < totalResults / SEARCH_RESULTS_LISTINGS_PER_PAGE;
}
