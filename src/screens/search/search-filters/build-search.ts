import type { SearchType } from '@/config';
import type { RouteParams, SCREEN } from '@/navigation';
import type { KeptSearchFilters, SearchFilters, SearchParams } from '@/state/search-filters';

import { UNNAMED_MAP_AREA } from '../unnamed-map-area';

export type FiltersRouteParams = RouteParams[typeof SCREEN.SEARCH_FILTERS];

type Choices = { section: SearchType; filters: SearchFilters; isSemanticSearchOn: boolean };

/**
 * A map's area comes without radius and travel time, and the server would ignore either beside it. So one that
 * is chosen here replaces the area, if there is a place to measure from.
 */
function getKeptArea({ geoSuggestion, polyenc = [] }: FiltersRouteParams, filters: SearchFilters) {
  const hasReach = Number(filters.radius) > 0 || Boolean(filters.duration && filters.transportType);
  return hasReach && geoSuggestion.geoIdentifier !== UNNAMED_MAP_AREA ? [] : polyenc;
}

/** The search that the screen counts and starts, and the form in which it is remembered. */
export function buildSearch(route: FiltersRouteParams, { section, filters, isSemanticSearchOn }: Choices) {
  const { geoSuggestion, skipSemanticFlow, existingSemanticFeatures } = route;
  const keptFeatures = (skipSemanticFlow && existingSemanticFeatures) || [];

  const fields = {
    section,
    polyenc: getKeptArea(route, filters),
    ...filters,
    ...(isSemanticSearchOn && { keywords: '' }),
    ...(keptFeatures.length > 0 && { semanticKeywords: keptFeatures.map(({ value }) => value) }),
  };
  const location = { value: geoSuggestion.geoLabel ?? '', identifier: geoSuggestion.geoIdentifier ?? '' };

  const filterParams: SearchParams = { page: 1, filters: { location, ...fields } };
  const recentFilters: KeptSearchFilters = { geoSuggestion, category: 'residential', ...fields };
  return { filterParams, recentFilters };
}
