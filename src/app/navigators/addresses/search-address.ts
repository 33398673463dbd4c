import { toIdealFeatures } from '@/features/search/editing';
import { getNormalisedSearchURL, getPlaceLabel, normalisedURLToSearchParams } from '@/features/search/path';
import { SCREEN, type RouteParams, type SearchResultsRouteParams } from '@/navigation';

import { boolean, oneOf, optional, readFields, text, writeFields } from '../../areas/address-fields';
import type { Destination } from './route-address';

// Results live at the search's own path, the one that the web site and shared links use.
const RESULTS_PATH = /^\/(for-sale|to-rent|new-homes)\/property\/[^/]/;
const TYPED = 'typed';

// The map is opened with what the list has loaded, so its address leads to the list of the same search.
const MAP_PATH = '/search-results-map-view';

const FILTERS_PATH = '/search-filters';
const FILTERS_FIELDS = {
  geoIdentifier: text,
  geoLabel: text,
  section: optional(oneOf('for-sale', 'to-rent')),
  isLocationFromAutocomplete: optional(boolean),
  polyenc: optional({ read: (areas) => areas.split(',') }),
  skipSemanticFlow: optional(boolean),
  // One a line: a feature may hold any other character.
  existingSemanticFeatures: optional({ read: (lines) => toIdealFeatures(lines.split('\n')) }),
};

function writeListAddress({
  filterParams,
  isLocationFromAutocomplete,
  isOrderChosen,
}: SearchResultsRouteParams) {
  // Ideal features overrule the order that a search came with.
  const sortOrder =
    filterParams.filters.semanticKeywords?.length && !isOrderChosen ? undefined : filterParams.sortOrder;
  // A list that asked for the map's view would get all its homes as one page.
  const search = { ...filterParams, sortOrder, filters: { ...filterParams.filters, viewType: undefined } };
  return getNormalisedSearchURL(search) + (isLocationFromAutocomplete === false ? `&${TYPED}` : '');
}

export function writeSearchAddress({ name, params }: Destination): string | undefined {
  if (name === SCREEN.SEARCH_RESULTS) return writeListAddress(params as SearchResultsRouteParams);
  if (name === SCREEN.SEARCH_RESULTS_MAP_VIEW && params) {
    return MAP_PATH + writeListAddress(params as SearchResultsRouteParams);
  }
  if (name === SCREEN.SEARCH_FILTERS) {
    const { geoSuggestion, polyenc, ...rest } = params as RouteParams[typeof SCREEN.SEARCH_FILTERS];
    const fields = {
      ...geoSuggestion,
      ...rest,
      polyenc: polyenc?.length ? polyenc : undefined,
      existingSemanticFeatures:
        rest.existingSemanticFeatures?.map(({ value }) => value).join('\n') || undefined,
    };
    return `${FILTERS_PATH}?${writeFields(FILTERS_FIELDS, fields)}`;
  }
  return undefined;
}

export function readSearchAddress({ pathname, search, searchParams }: URL): Destination | undefined {
  const listPath = pathname.startsWith(MAP_PATH) ? pathname.slice(MAP_PATH.length) : pathname;
  if (RESULTS_PATH.test(listPath)) {
    const { filters, sortOrder, ...request } = normalisedURLToSearchParams(listPath + search);
    const { identifier, value } = filters.location;
    const geoLabel = value || getPlaceLabel(identifier);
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
      ...(filters.semanticKeywords && { isOrderChosen: searchParams.has('results_sort') }),
    };
    return { name: SCREEN.SEARCH_RESULTS, params };
  }

  const fields = pathname === FILTERS_PATH ? readFields(FILTERS_FIELDS, searchParams) : undefined;
  if (!fields) return undefined;
  const { geoIdentifier, geoLabel, ...rest } = fields;
  return { name: SCREEN.SEARCH_FILTERS, params: { geoSuggestion: { geoIdentifier, geoLabel }, ...rest } };
}
