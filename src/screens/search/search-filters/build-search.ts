import type { SearchType } from '@/config';
import type { RouteParams, SCREEN } from '@/navigation';
import type { KeptSearchFilters, SearchFilters, SearchParams } from '@/state/search-filters';

export type FiltersRouteParams = RouteParams[typeof SCREEN.SEARCH_FILTERS];

type Choices = { section: SearchType; filters: SearchFilters; isSemanticSearchOn: boolean };

/** The search that the screen counts and starts, and the form in which it is remembered. */
export function buildSearch(route: FiltersRouteParams, { section, filters, isSemanticSearchOn }: Choices) {
  const { geoSuggestion, polyenc = [], skipSemanticFlow, existingSemanticFeatures } = route;
  const keptFeatures = (skipSemanticFlow && existingSemanticFeatures) || [];

  const fields = {
    section,
    polyenc,
    ...filters,
    ...(isSemanticSearchOn && { keywords: '' }),
    ...(keptFeatures.length > 0 && { semanticKeywords: keptFeatures.map(({ value }) => value) }),
  };
  const location = { value: geoSuggestion.geoLabel ?? '', identifier: geoSuggestion.geoIdentifier ?? '' };

  const filterParams: SearchParams = { page: 1, filters: { location, ...fields } };
  const recentFilters: KeptSearchFilters = { geoSuggestion, category: 'residential', ...fields };
  return { filterParams, recentFilters };
}
