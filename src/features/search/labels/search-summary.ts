/*
 * Sums up a search in one line of text. Each part gets its wording first, mostly from the shared
 * label functions, and a fixed list of keys then decides the order. Parts with an empty text are
 * dropped before joining, so that no bullet is left without a neighbour.
 */
import { SEARCH_TYPE } from '@/config';
import type { SearchFilters } from '@/state/search-filters';

import { getPropertySubTypeLabel, getRadiusLabel } from './choice-labels';
import { getBedroomsLabel, getPriceRange } from './range-labels';

type SummaryFilters = SearchFilters & { section?: string };

/** The parts of a summary, in order. */
const SEARCH_KEYS = ['section', 'radius', 'propertySubType', 'bedrooms', 'priceRange'] as const;

/**
 * Any section other than for-sale reads "To rent", a missing one too.
 */
function mapSearchQueryToLabel(filters: SummaryFilters): Record<(typeof SEARCH_KEYS)[number], string> {
  return {
    section: filters.section === SEARCH_TYPE.FOR_SALE ? 'For sale' : 'To rent',
    radius: getRadiusLabel(filters.radius),
    propertySubType: getPropertySubTypeLabel(filters.propertySubType),
    bedrooms: getBedroomsLabel(filters.bedsMin, filters.bedsMax),
    priceRange: getPriceRange(filters.priceMin, filters.priceMax, filters.section, filters.priceFrequency),
  };
}

/** "For sale • Within 1 mile • Flats • At least 2 beds • Up to £400,000" */
export function getSearchQueryAsString(filters: SummaryFilters): string {
  const labels = mapSearchQueryToLabel(filters);
  return SEARCH_KEYS.map((key) => labels[key])
    .filter(Boolean)
    .join(' • ');
}
