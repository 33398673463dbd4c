import { SEARCH_TYPE } from '@/config';
import { extractNonSchemeKeywords, getChosenSchemes, recreateKeywords } from '@/features/search/filters';
import { allFiltersData, type SearchFilters, type SearchParamsFilters } from '@/state/search-filters';

import type { FilterName } from './compute-filters';

const CLEARING_VALUES: Partial<Record<FilterName, SearchFilters>> = allFiltersData;

function getClearingValues(
  filterName: FilterName,
  { keywords, ...filters }: SearchParamsFilters,
): SearchFilters {
  // The buying schemes stand among the keywords too, and each of the two chips leaves what belongs to the other.
  if (filterName === 'incentive') return { incentive: [], keywords: extractNonSchemeKeywords(keywords) };
  if (filterName === 'keywords' && filters.section === SEARCH_TYPE.FOR_SALE)
    return { keywords: recreateKeywords(getChosenSchemes({ keywords })) };
  return CLEARING_VALUES[filterName] ?? {};
}

/** The filters without the one that a chip stands for. */
export function clearFilter(filters: SearchParamsFilters, filterName: FilterName): SearchParamsFilters {
  return { ...filters, ...getClearingValues(filterName, filters) };
}
