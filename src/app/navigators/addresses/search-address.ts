import {
  getNormalisedSearchURL,
  getPlaceLabel,
  normalisedURLToSearchParams,
  toSnakeCase,
} from '@/features/search/path';
import { SCREEN, type SearchFiltersRouteParams, type SearchRecord } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';

import { boolean, oneOf, optional, readFields, text, writeFields } from '../../areas/address-fields';
import type { Destination } from './route-address';

// Results live at the search's own path, the one that the web site and shared links use. What the path cannot
// say follows in fields of the app's own.
const RESULTS_PATH = /^\/(for-sale|to-rent|new-homes)\/property\/[^/]/;
const TYPED = 'typed';
const FEATURES = 'ideal_features';
const SAVED = 'saved';

// The map is opened with what the list has loaded, so its address leads to the list of the same search.
const MAP_PATH = '/search-results-map-view';

// The filters of a search on show stand at its path too; those of a new one need no more than the place.
const FILTERS_PATH = '/search-filters';
const FILTERS_FIELDS = {
  geoIdentifier: text,
  geoLabel: text,
  section: optional(oneOf('for-sale', 'to-rent')),
  isLocationFromAutocomplete: optional(boolean),
};

/** A checksum of the address. If the user edits a filter in it, the saved search's id no longer counts. */
function sign(address: string): string {
  const { pathname, search } = new URL(address, 'http://app');
  let sum = 0;
  for (const letter of pathname + search) sum = (sum * 31 + letter.charCodeAt(0)) >>> 0;
  return sum.toString(36);
}

function writeSearch(search: SearchRecord) {
  const { filterParams, isLocationFromAutocomplete, isOrderChosen, savedSearchId } = search;
  const features = filterParams.filters.semanticKeywords ?? [];
  // Ideal features overrule the order that a search came with.
  const sortOrder = features.length > 0 && !isOrderChosen ? undefined : filterParams.sortOrder;
  // The list and the map of a search share its address.
  const filters = { ...filterParams.filters, viewType: undefined };

  let address = getNormalisedSearchURL({ ...filterParams, sortOrder, filters });
  // `semantic_keywords` keeps only a feature's letters and digits, and is missing while ideal features are switched
  // off. Their whole texts follow, joined by line breaks, the one character that they never contain.
  if (address.includes('semantic_keywords='))
    address += `&${FEATURES}=${encodeURIComponent(features.join('\n'))}`;
  if (isLocationFromAutocomplete === false) address += `&${TYPED}`;
  if (savedSearchId) address += `&${SAVED}=${sign(address)}.${encodeURIComponent(savedSearchId)}`;
  return address;
}

function readSavedSearchId(path: string, saved: string | null): string | undefined {
  const signature = `${sign(path.replace(/&saved=[^&]*/, ''))}.`;
  return saved?.startsWith(signature) ? saved.slice(signature.length) : undefined;
}

function readSearch(path: string, fields: URLSearchParams): SearchRecord {
  const { filters, sortOrder, ...request } = normalisedURLToSearchParams(path);
  const { identifier, value } = filters.location;
  const geoLabel = value || getPlaceLabel(identifier);
  const { semanticKeywords } = filters;
  const texts = fields.get(FEATURES)?.split('\n') ?? [];
  const nameFeature = (keyword: string) =>
    texts.find((feature) => toSnakeCase(feature) === toSnakeCase(keyword)) ?? keyword;

  return {
    key: randomUUID(),
    geoSuggestion: { geoIdentifier: identifier, geoLabel },
    filterParams: {
      ...request,
      // Without one, results are shown in the order that was last chosen.
      ...(fields.has('results_sort') && { sortOrder }),
      page: 1,
      filters: {
        ...filters,
        ...(semanticKeywords && { semanticKeywords: semanticKeywords.map(nameFeature) }),
        location: { identifier, value: geoLabel },
      },
    },
    isLocationFromAutocomplete: !fields.has(TYPED),
    ...(semanticKeywords && { isOrderChosen: fields.has('results_sort') }),
    savedSearchId: readSavedSearchId(path, fields.get(SAVED)),
  };
}

export function writeSearchAddress({ name, params }: Destination): string | undefined {
  if (name === SCREEN.SEARCH_RESULTS) return writeSearch(params as SearchRecord);
  if (name === SCREEN.SEARCH_RESULTS_MAP_VIEW && params)
    return MAP_PATH + writeSearch(params as SearchRecord);
  if (name !== SCREEN.SEARCH_FILTERS) return undefined;

  const { geoSuggestion, ...rest } = params as SearchFiltersRouteParams;
  return rest.filterParams
    ? FILTERS_PATH + writeSearch(params as SearchRecord)
    : `${FILTERS_PATH}?${writeFields(FILTERS_FIELDS, { ...geoSuggestion, ...rest })}`;
}

export function readSearchAddress({ pathname, search, searchParams }: URL): Destination | undefined {
  const prefix = [MAP_PATH, FILTERS_PATH].find((path) => pathname.startsWith(path)) ?? '';
  const path = pathname.slice(prefix.length);
  if (RESULTS_PATH.test(path)) {
    const params = readSearch(path + search, searchParams);
    if (prefix !== FILTERS_PATH) return { name: SCREEN.SEARCH_RESULTS, params };
    return { name: SCREEN.SEARCH_FILTERS, params: { ...params, isInStore: true, skipSemanticFlow: true } };
  }

  const fields = pathname === FILTERS_PATH ? readFields(FILTERS_FIELDS, searchParams) : undefined;
  if (!fields) return undefined;
  const { geoIdentifier, geoLabel, ...rest } = fields;
  return { name: SCREEN.SEARCH_FILTERS, params: { geoSuggestion: { geoIdentifier, geoLabel }, ...rest } };
}
