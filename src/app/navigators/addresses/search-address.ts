import { getNormalisedSearchURL, normalisedURLToSearchParams } from '@/features/search/path';
import { SCREEN, type RouteParams, type SearchResultsRouteParams } from '@/navigation';
import { capitalise } from '@/utils/text';

import { boolean, oneOf, optional, readFields, text, writeFields } from '../../areas/address-fields';
import type { Destination } from './route-address';

// Results live at the search's own path, the one that the web site and shared links use.
const RESULTS_PATH = /^\/(for-sale|to-rent|new-homes)\/property\/[^/]/;
const TYPED = 'typed';

const FILTERS_PATH = '/search-filters';
const FILTERS_FIELDS = {
  geoIdentifier: text,
  geoLabel: text,
  section: optional(oneOf('for-sale', 'to-rent')),
  isLocationFromAutocomplete: optional(boolean),
};

export function writeSearchAddress({ name, params }: Destination): string | undefined {
  if (name === SCREEN.SEARCH_RESULTS) {
    const { filterParams, isLocationFromAutocomplete } = params as SearchResultsRouteParams;
    return getNormalisedSearchURL(filterParams) + (isLocationFromAutocomplete === false ? `&${TYPED}` : '');
  }
  if (name === SCREEN.SEARCH_FILTERS) {
    const { geoSuggestion, ...rest } = params as RouteParams[typeof SCREEN.SEARCH_FILTERS];
    return `${FILTERS_PATH}?${writeFields(FILTERS_FIELDS, { ...geoSuggestion, ...rest })}`;
  }
  return undefined;
}

export function readSearchAddress({ pathname, search, searchParams }: URL): Destination | undefined {
  if (RESULTS_PATH.test(pathname)) {
    const { filters, sortOrder, ...request } = normalisedURLToSearchParams(pathname + search);
    const { identifier, value } = filters.location;
    const geoLabel = value || labelOf(identifier);
    const params: SearchResultsRouteParams = {
      geoSuggestion: { geoIdentifier: identifier, geoLabel },
      filterParams: {
        ...request,
        // Results that came from the filters name no order: they are shown in the one that was last chosen.
        ...(searchParams.has('results_sort') && { sortOrder }),
        page: 1,
        filters: { ...filters, location: { identifier, value: geoLabel } },
      },
      isLocationFromAutocomplete: !searchParams.has(TYPED),
    };
    return { name: SCREEN.SEARCH_RESULTS, params };
  }

  const fields = pathname === FILTERS_PATH ? readFields(FILTERS_FIELDS, searchParams) : undefined;
  if (!fields) return undefined;
  const { geoIdentifier, geoLabel, ...rest } = fields;
  return { name: SCREEN.SEARCH_FILTERS, params: { geoSuggestion: { geoIdentifier, geoLabel }, ...rest } };
}

/** "london/camden-town" reads "Camden Town". */
function labelOf(identifier: string) {
  const words = identifier.slice(identifier.lastIndexOf('/') + 1).split('-');
  return words.map(capitalise).join(' ');
}
