import { mapGqlToRest } from '@/features/listing/model';
import { normalisedURLToSearchParams } from '@/features/search/path';
import { SEARCH_LISTINGS_QUERY } from '@/graphql';
import { openInTabs, SCREEN } from '@/navigation';
import { client } from '@/services/network';

import type { Samples } from './types';

async function openMap(path: string) {
  const { data } = await client.query({
    query: SEARCH_LISTINGS_QUERY,
    variables: { input: { path, preferences: {} } },
    fetchPolicy: 'no-cache',
  });
  const { listings, pagination, geoData, analyticsTaxonomy } = mapGqlToRest(data?.searchListings ?? {}, 1);
  const filterParams = normalisedURLToSearchParams(path);
  const { identifier, value } = filterParams.filters.location;

  openInTabs(SCREEN.SEARCH_RESULTS_MAP_VIEW, {
    key: 'results-map',
    filterParams,
    geoSuggestion: { geoIdentifier: identifier, geoLabel: value },
    totalResults: pagination.totalResults,
    totalResultsWasLimited: pagination.totalResultsWasLimited,
    rawData: listings.regular ?? [],
    polygon: geoData.polygon,
    analyticsTaxonomy,
  });
}

export const searchSamples: Samples = {
  'ideal-features': () =>
    openInTabs(SCREEN.SEARCH_SEMANTIC, {
      key: 'ideal-features',
      geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
      filterParams: normalisedURLToSearchParams('/for-sale/property/oxford/?q=Oxford'),
      searchResultCount: null,
    }),
  'results-map': () => openMap('/for-sale/property/oxford/?q=Oxford'),
  'travel-time-map': () =>
    openMap('/for-sale/property/oxford/?q=Oxford&duration=1800&transport_type=public_transport'),
};
