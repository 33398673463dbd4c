import { SEARCH_TYPE } from '@/config';
import type { SearchFilters } from '@/state/search-filters';
import { keepTogether } from '@/utils/text';

import { getPropertySubTypeLabel, getRadiusLabel } from './choice-labels';
import { getBedroomsLabel, getPriceRange } from './range-labels';

type SummaryFilters = SearchFilters & { section?: string };

/** The parts of a summary, in order. */
const SEARCH_KEYS = ['section', 'radius', 'propertySubType', 'bedrooms', 'priceRange'] as const;

function mapSearchQueryToLabel(filters: SummaryFilters): Record<(typeof SEARCH_KEYS)[number], string> {
  return {
    section: filters.section === SEARCH_TYPE.FOR_SALE ? 'For sale' : 'To rent',
    radius: getRadiusLabel(filters.radius),
    propertySubType: getPropertySubTypeLabel(filters.propertySubType),
    bedrooms: getBedroomsLabel(filters.bedsMin, filters.bedsMax),
    priceRange: getPriceRange(filters.priceMin, filters.priceMax, filters.section, filters.priceFrequency),
  };
}

/** A part that could not stand on one line of the narrowest card has to break by itself. */
const LONGEST_UNBROKEN = 20;

/** Lets a line end after a part, and not within "3 beds" or "Up to £500,000". */
export function joinSummary(parts: readonly string[]): string {
  return parts.map((part) => (part.length > LONGEST_UNBROKEN ? part : keepTogether(part))).join(' • ');
}

/** "For sale • Within 1 mile • Flats • At least 2 beds • Up to £400,000" */
export function getSearchQueryAsString(filters: SummaryFilters): string {
  const labels = mapSearchQueryToLabel(filters);
  return joinSummary(SEARCH_KEYS.map((key) => labels[key]).filter(Boolean));
}
