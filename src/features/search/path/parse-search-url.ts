import { LISTING_SECTION, QUARVO_WEBVIEW_BASE_URL, SearchSortOrder } from '@/config';
import {
  toMonthlyRents,
  toSearchType,
  type SearchParams,
  type SearchParamsFilters,
} from '@/state/search-filters';
import { stringToEnum } from '@/utils/enum';
import { logger } from '@/utils/logger';

import { toCamelCase } from './name-case';

/** These belong to the request, not to its filters. */
const REQUEST_KEYS = ['pn', 'page', 'exclude_radius', 'results_sort', 'sort_order', 'q'];

const LIST_KEYS = [
  'feature',
  'incentive',
  'polyenc',
  'property_sub_type',
  'semantic_keywords',
  'smart_tags',
  'tenure',
];

const FLAG_KEYS = [
  'bills_included',
  'chain_free',
  'include_rented',
  'include_sold',
  'pets_allowed',
  'reduced_price_only',
];

const TEXT_KEYS = [
  'added',
  'available_from',
  'baths_max',
  'baths_min',
  'beds_max',
  'beds_min',
  'buyer_incentive',
  'category',
  'description',
  'duration',
  'furnished_state',
  'identifier',
  'is_auction',
  'is_development',
  'is_retirement_home',
  'is_shared_accommodation',
  'is_shared_ownership',
  'is_student_accommodation',
  'keywords',
  'new_homes',
  'price_frequency',
  'price_max',
  'price_min',
  'property_type',
  'radius',
  'rental_term',
  'section',
  'size_sqft',
  'transport_type',
  'user_alert_id',
  'view_type',
];

const FILTER_KEYS = new Set([...LIST_KEYS, ...FLAG_KEYS, ...TEXT_KEYS]);

function readValue(key: string, text: string, earlier: unknown): unknown {
  if (LIST_KEYS.includes(key)) {
    const entry = key === 'semantic_keywords' ? text.replace(/_/g, ' ') : text;
    return [...new Set([...(Array.isArray(earlier) ? earlier : []), entry])];
  }
  const isFlag = FLAG_KEYS.includes(key) && (text === 'true' || text === 'false');
  return isFlag ? text === 'true' : text;
}

/** Fields and values that only the web site has a control for are kept, so that they reach the server again. */
function parseListingSearchFilters(query: Iterable<[string, string]>): Partial<SearchParamsFilters> {
  const filters: Record<string, unknown> = {};
  const unhandledKeys: string[] = [];

  for (const [key, text] of query) {
    if (FILTER_KEYS.has(key)) {
      const field = toCamelCase(key);
      if (text !== '') filters[field] = readValue(key, text, filters[field]);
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
  const [section, , ...place] = pathname.split('/').filter(Boolean);
  if (place.length === 0) throw new Error('Invalid URL format');

  const filters = parseListingSearchFilters(query);

  return {
    page: Math.max(parseInt(query.get('pn') ?? '', 10) || 1, 1),
    sortOrder: stringToEnum(query.get('results_sort'), SearchSortOrder) ?? SearchSortOrder.RECOMMENDED,
    excludeRadius: query.get('exclude_radius') === 'true',
    filters: {
      radius: '0',
      ...(section === LISTING_SECTION.NEW_HOMES && { newHomes: 'only' }),
      ...(section === LISTING_SECTION.TO_RENT ? toMonthlyRents(filters) : filters),
      section: toSearchType(section),
      location: { identifier: place.join('/'), value: query.get('q') ?? '' },
    },
  };
}
