import { isGeoNotFoundError, type ListingSearch } from '@/features/search/results';

/** What stands above nearby homes, and where there are none. */
export const OUTCOME = {
  widened: 'We’ve widened your search',
  none: 'No exact matches',
  failed: 'Uh oh, something went wrong',
} as const;

export const hasFailed = (error: Error | undefined): boolean =>
  error !== undefined && !isGeoNotFoundError(error);

export function getTotalResultsText(total: number, wasLimited = false): string | undefined {
  return total ? `${total}${wasLimited ? '+' : ''} results` : undefined;
}

/** What the user finds once the first page has been answered. */
export function describeOutcome({ data, error }: ListingSearch, hasMatches: boolean): string | undefined {
  const { totalResults, totalResultsWasLimited } = data.pagination;
  if (hasMatches) return getTotalResultsText(totalResults, totalResultsWasLimited);
  if (data.listings.extended?.length) return OUTCOME.widened;
  return hasFailed(error) ? OUTCOME.failed : OUTCOME.none;
}
