import { hasSchemeNames } from '@/features/search/filters';
import { allFiltersData, type SearchFilters, type SearchParamsFilters } from '@/state/search-filters';

import type { FilterName } from './compute-filters';

const CLEARING_VALUES: Partial<Record<FilterName, SearchFilters>> = allFiltersData;

export function getClearedFilter(filterName: FilterName): SearchFilters {
  return CLEARING_VALUES[filterName] ?? {};
}

/** The buying schemes have no chip but their names among the keywords, so they leave when those do. */
export function changeFilters(filters: SearchParamsFilters, changes: Partial<SearchParamsFilters>) {
  const changed = { ...filters, ...changes };
  const hasLostSchemeNames = hasSchemeNames(filters.keywords) && !hasSchemeNames(changed.keywords);
  return hasLostSchemeNames ? { ...changed, ...getClearedFilter('incentive') } : changed;
}
