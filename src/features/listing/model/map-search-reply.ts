import type { ListingItem } from './listing-item';
import { mapListingToMobileResult, type SearchResultListing } from './map-search-listing';
import type { SearchListingsReply, SearchResultsData } from './search-results-data';
import type { Sparse } from './sparse';

type Reply = {
  listings?: Partial<
    Record<keyof SearchResultsData['listings'], readonly SearchResultListing[] | null>
  > | null;
  pagination?: Sparse<SearchListingsReply['pagination']> | null;
  lsrpAnalyticsTaxonomy?: Partial<SearchListingsReply['lsrpAnalyticsTaxonomy']> | null;
  geoData?: Sparse<SearchListingsReply['geoData']> | null;
};

// The cache hands out the same record until it changes. Mapping each one once keeps the items of earlier
// pages identical when another page arrives, so their memoised cards are not drawn again.
const mappedListings = new WeakMap<SearchResultListing, ListingItem>();

function mapListings(listings: readonly SearchResultListing[] | null | undefined): ListingItem[] {
  return (listings ?? []).map((listing) => {
    const item = mappedListings.get(listing) ?? mapListingToMobileResult(listing);
    mappedListings.set(listing, item);
    return item;
  });
}

function toPair(coordinates: readonly unknown[] | null | undefined): [number, number] | undefined {
  if (coordinates?.length !== 2) return undefined;
  const [longitude, latitude] = coordinates;
  return typeof longitude === 'number' && typeof latitude === 'number' ? [longitude, latitude] : undefined;
}

/** Turns the `searchListings` record of a reply into what the results screens hold. */
export function mapGqlToRest(reply: Reply, page: number): SearchResultsData {
  const { listings, pagination, geoData } = reply;
  const { __typename, ...taxonomy } = reply.lsrpAnalyticsTaxonomy ?? {};
  const pageNumber = pagination?.pageNumber ?? page;

  return {
    analyticsTaxonomy: { ...taxonomy, outcodes: taxonomy.outcodes ?? [] },
    listings: {
      regular: mapListings(listings?.regular),
      featured: mapListings(listings?.featured),
      extended: mapListings(listings?.extended),
    },
    geoData: {
      bounds: geoData?.bounds ?? undefined,
      polygon: geoData?.polygon ?? undefined,
      coordinates: toPair(geoData?.coordinates),
      geoIdentifier: geoData?.geoIdentifier ?? undefined,
      label: geoData?.label ?? undefined,
      geoType: geoData?.geoType ?? undefined,
      radius: geoData?.radius ?? null,
    },
    pagination: {
      totalResults: pagination?.totalResults ?? 0,
      totalResultsWasLimited: pagination?.totalResultsWasLimited ?? false,
      pageNumber: Number.isFinite(pageNumber) ? pageNumber : 1,
    },
  };
}

export function extractRegularIds({ listings }: SearchResultsData): number[] {
  return (listings.regular ?? [])
    .filter(({ listingId }) => listingId)
    .map(({ listingId }) => Number(listingId))
    .filter(Number.isFinite);
}
