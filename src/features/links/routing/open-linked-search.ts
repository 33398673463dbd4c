import { notifyFailure } from '@/design-system/toast';
import type { Arrival } from '@/features/common/arrival';
import { trackDeeplinkDropped, trackDeepLinkOpenEvent, type LinkOrigin } from '@/features/links/events';
import { mapGqlToRest } from '@/features/listing/model';
import { normalisedURLToSearchParams } from '@/features/search/path';
import { SEARCH_LISTINGS_QUERY } from '@/graphql';
import { aloneInTabs, leaveSplash, reset, SCREEN, type SearchResultsRouteParams } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import { client, watchSession } from '@/services/network';
import { logger } from '@/utils/logger';

type LinkedSearch = { url: string; path: string; origin: LinkOrigin; arrival: Arrival };

const OPEN_EVENT = {
  activity: 'listing_search_results',
  section: 'listing_search_results',
  type: 'organic',
} as const;

/** The app's list starts at the first page. Opened at a later one, it would soon replace the homes on show. */
const toFirstPage = (path: string) => path.replace(/([?&])pn=[^&]*&?/, '$1');

/** The web site has many forms of search path. The server understands them all, and answers in the app's. */
async function fetchResults(path: string): Promise<SearchResultsRouteParams> {
  const { data } = await client.query({
    query: SEARCH_LISTINGS_QUERY,
    variables: { input: { path: toFirstPage(path) } },
    fetchPolicy: 'no-cache',
  });
  const reply = data?.searchListings;
  if (!reply) throw new Error('No search listings data found');
  if (!reply.normalizedResultsURL) throw new Error('normalizedResultsURL is missing or not a string');

  const searchResults = mapGqlToRest(reply, 1);
  const filterParams = normalisedURLToSearchParams(reply.normalizedResultsURL);
  const { identifier, value } = filterParams.filters.location;
  const { geoIdentifier = identifier, label: geoLabel = value } = searchResults.geoData;
  return { key: randomUUID(), geoSuggestion: { geoIdentifier, geoLabel }, searchResults, filterParams };
}

/** Fetches again if a sign-out came in between, as that cancels every query. The results need no user. */
async function fetchResultsForAnybody(path: string): Promise<SearchResultsRouteParams> {
  const hasSessionEnded = watchSession();
  try {
    return await fetchResults(path);
  } catch (error) {
    if (!hasSessionEnded()) throw error;
    return fetchResults(path);
  }
}

/** Opens the results once they are there, unless the user has moved on by then. Never rejects. */
export async function openLinkedSearch({ url, path, origin, arrival }: LinkedSearch): Promise<void> {
  const params = await arrival.wait(fetchResultsForAnybody(path)).catch(logger.captureException);

  if (params) {
    arrival.open(() => {
      trackDeepLinkOpenEvent({ ...OPEN_EVENT, source: { ...origin, screenName: 'SEARCH_RESULTS' }, url });
      reset(aloneInTabs(SCREEN.SEARCH_RESULTS, params));
    });
    return;
  }

  const wasWaitedFor = arrival.drop();
  if (!wasWaitedFor) return;
  trackDeeplinkDropped({ ...origin, reason: 'search_results_error' });
  leaveSplash();
  notifyFailure('We couldn’t open that search.');
}
