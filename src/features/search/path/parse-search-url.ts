/*
 * Reads the address of a search back into its parameters. The path gives the section and the
 * place, the query gives the filters along with the page, the order and the radius choice. Query
 * keys are looked up in a map made from tables of field names, and the kind noted there decides
 * how a text becomes a value. The results are then laid over defaults, with the section and place
 * of the path on top.
 */
import { LISTING_SECTION, QUARVO_WEBVIEW_BASE_URL, SearchSortOrder } from '@/config';
import {
  toMonthlyRents,
  toSearchType,
  type SearchFilters,
  type SearchParams,
  type SearchParamsFilters,
} from '@/state/search-filters';
import { stringToEnum } from '@/utils/enum';
import { logger } from '@/utils/logger';

import { toSnakeCase } from './name-case';

/** These belong to the request, not to its filters. */
const REQUEST_KEYS = ['pn', 'page', 'exclude_radius', 'results_sort', 'sort_order', 'q'];

type Kind = 'list' | 'flag' | 'text';
type KindOf<Value> = Value extends string[] ? 'list' : Value extends boolean ? 'flag' : 'text';

/** A filter without a line here would be lost in its own address. */
const FILTER_KINDS: { [Name in keyof SearchFilters]-?: KindOf<NonNullable<SearchFilters[Name]>> } = {
  added: 'text',
  availableFrom: 'text',
  bathsMax: 'text',
  bathsMin: 'text',
  bedsMax: 'text',
  bedsMin: 'text',
  billsIncluded: 'flag',
  buyerIncentive: 'text',
  chainFree: 'flag',
  duration: 'text',
  feature: 'list',
  furnishedState: 'text',
  incentive: 'list',
  includeRented: 'flag',
  includeSold: 'flag',
  isAuction: 'text',
  isDevelopment: 'text',
  isRetirementHome: 'text',
  isSharedAccommodation: 'text',
  isSharedOwnership: 'text',
  isStudentAccommodation: 'text',
  keywords: 'text',
  newHomes: 'text',
  petsAllowed: 'flag',
  priceFrequency: 'text',
  priceMax: 'text',
  priceMin: 'text',
  propertySubType: 'list',
  propertyType: 'text',
  radius: 'text',
  reducedPriceOnly: 'flag',
  rentalTerm: 'text',
  sizeSqft: 'text',
  smartTags: 'list',
  tenure: 'list',
  transportType: 'text',
};

/**
 * None of these is a key of `SearchFilters`, so the compiler does not ask for them.
 */
const OTHER_KINDS = {
  category: 'text',
  description: 'text',
  identifier: 'text',
  polyenc: 'list',
  section: 'text',
  semanticKeywords: 'list',
  userAlertId: 'text',
  viewType: 'text',
} as const;

/**
 * Uses the same conversion as the building of paths, so that both directions agree on a key:
 * `bedsMin` is found under "beds_min".
 */
const FIELDS = new Map(
  Object.entries({ ...FILTER_KINDS, ...OTHER_KINDS }).map(([name, kind]) => [
    toSnakeCase(name),
    { name, kind },
  ]),
);

/**
 * `earlier` is what the same key gave before in this query. Lists collect their entries without
 * duplicates, while for the other kinds the last text wins.
 */
function readValue(key: string, kind: Kind, text: string, earlier: unknown): unknown {
  if (kind === 'list') {
    // Paths join the words of a keyword with underscores, so "home_office" becomes "home office"
    // again.
    const entry = key === 'semantic_keywords' ? text.replace(/_/g, ' ') : text;
    const entries: unknown[] = Array.isArray(earlier) ? earlier : [];
    return entries.includes(entry) ? entries : [...entries, entry];
  }
  // A flag with another text, such as "yes", is kept as that text.
  const isFlag = kind === 'flag' && (text === 'true' || text === 'false');
  return isFlag ? text === 'true' : text;
}

/** Fields and values that only the web site has a control for are kept, so that they reach the server again. */
function parseListingSearchFilters(query: Iterable<[string, string]>): Partial<SearchParamsFilters> {
  const filters: Record<string, unknown> = {};
  const unhandledKeys: string[] = [];

  for (const [key, text] of query) {
    const field = FIELDS.get(key);
    if (field) {
      // An empty text counts as absent, so "radius=" leaves the default radius in force.
      if (text !== '') filters[field.name] = readValue(key, field.kind, text, filters[field.name]);
    } else if (!REQUEST_KEYS.includes(key)) {
      unhandledKeys.push(key);
    }
  }

  logger.info('Parsed listing search filters', { category: 'search', data: { unhandledKeys } });
  return filters;
}

/** Reads a search's address or path back into its parameters. Throws when the path names no place. */
export function normalisedURLToSearchParams(url: string): SearchParams {
  const { pathname, searchParams: query } = new URL(url, QUARVO_WEBVIEW_BASE_URL);
  // The second segment is skipped whatever it says. The others after the section form the place:
  // "/to-rent/property/london/camden/" gives "london/camden".
  const [section, , ...place] = pathname.split('/').filter(Boolean);
  if (place.length === 0) throw new Error('Invalid URL format');

  const filters = parseListingSearchFilters(query);
  const isForNewHomes = section === LISTING_SECTION.NEW_HOMES || filters.isDevelopment === 'true';

  // A page that is missing, not a number or below 1 becomes 1. Among the filters later entries
  // win, so "new_homes=include" in the query beats the "only" that the new-homes section implies,
  // but a section in the query loses to the path's.
  return {
    page: Math.max(parseInt(query.get('pn') ?? '', 10) || 1, 1),
    sortOrder: stringToEnum(query.get('results_sort'), SearchSortOrder) ?? SearchSortOrder.RECOMMENDED,
    excludeRadius: query.get('exclude_radius') === 'true',
    filters: {
      radius: '0',
      ...(isForNewHomes && { newHomes: 'only' }),
      ...(section === LISTING_SECTION.TO_RENT ? toMonthlyRents(filters) : filters),
      section: toSearchType(section),
      location: { identifier: place.join('/'), value: query.get('q') ?? '' },
    },
  };
}
