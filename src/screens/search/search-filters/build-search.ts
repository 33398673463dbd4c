import type { SearchType } from '@/config';
import type { SearchFiltersRouteParams, SearchRecord } from '@/navigation';
import type { KeptSearchFilters, SearchFilters } from '@/state/search-filters';

import { UNNAMED_MAP_AREA } from '../unnamed-map-area';

type Choices = { section: SearchType; filters: SearchFilters; isSemanticSearchOn: boolean };

/**
 * A map's area comes without radius and travel time, and the server would ignore either beside it. So one that
 * is chosen here replaces the area, if there is a place to measure from.
 */
function getKeptArea({ geoSuggestion, filterParams }: SearchFiltersRouteParams, filters: SearchFilters) {
  const hasReach = Number(filters.radius) > 0 || Boolean(filters.duration && filters.transportType);
  return hasReach && geoSuggestion.geoIdentifier !== UNNAMED_MAP_AREA
    ? []
    : (filterParams?.filters.polyenc ?? []);
}

/** The search that the screen counts and starts, and the form in which it is remembered. */
export function buildSearch(
  route: SearchFiltersRouteParams,
  { section, filters, isSemanticSearchOn }: Choices,
): { search: SearchRecord; recentFilters: KeptSearchFilters } {
  const {
    section: _section,
    isInStore: _isInStore,
    skipSemanticFlow,
    filterParams,
    semanticFeatures,
    ...rest
  } = route;
  const { geoIdentifier = '', geoLabel = '' } = route.geoSuggestion;
  const semanticKeywords =
    isSemanticSearchOn && skipSemanticFlow ? filterParams?.filters.semanticKeywords : undefined;

  const fields = {
    section,
    polyenc: getKeptArea(route, filters),
    ...filters,
    ...(isSemanticSearchOn && { keywords: '' }),
    ...(semanticKeywords?.length && { semanticKeywords }),
  };

  return {
    search: {
      ...rest,
      geoSuggestion: { ...route.geoSuggestion, geoIdentifier, geoLabel },
      filterParams: {
        ...filterParams,
        page: 1,
        filters: { location: { value: geoLabel, identifier: geoIdentifier }, ...fields },
      },
      semanticFeatures: semanticKeywords && semanticFeatures,
    },
    recentFilters: { geoSuggestion: route.geoSuggestion, category: 'residential', ...fields },
  };
}
