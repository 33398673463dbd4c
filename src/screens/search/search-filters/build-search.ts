import type { SearchType } from '@/config';
import type { SearchFiltersRouteParams, SearchRecord } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import type { KeptSearchFilters, SearchFilters } from '@/state/search-filters';

import { UNNAMED_MAP_AREA } from '../unnamed-map-area';

type Choices = {
  section: SearchType;
  filters: SearchFilters;
  isSemanticSearchOn: boolean;
  /** The user has left every filter as it was. */
  isUnchanged?: boolean;
};

/**
 * A map's area comes without radius and travel time, and the server would ignore either beside it. So a radius or a
 * travel time that is chosen here replaces the area, if there is a place to measure from.
 */
function getKeptArea({ geoSuggestion, filterParams }: SearchFiltersRouteParams, filters: SearchFilters) {
  const hasReach = Number(filters.radius) > 0 || Boolean(filters.duration && filters.transportType);
  const hasPlace = geoSuggestion.geoIdentifier !== UNNAMED_MAP_AREA;
  if (hasReach && hasPlace) return [];
  return filterParams?.filters.polyenc ?? [];
}

/** The search that the screen counts and starts, and the form in which it is remembered. */
export function buildSearch(
  route: SearchFiltersRouteParams,
  { section, filters, isSemanticSearchOn, isUnchanged }: Choices,
): { search: SearchRecord; recentFilters: KeptSearchFilters } {
  const {
    section: _section,
    isInStore: _isInStore,
    skipSemanticFlow,
    filterParams,
    semanticFeatures,
    key,
    savedSearchId,
    ...rest
  } = route;
  const { geoIdentifier = '', geoLabel = '' } = route.geoSuggestion;
  const semanticKeywords =
    isSemanticSearchOn && skipSemanticFlow ? filterParams?.filters.semanticKeywords : undefined;

  const polyenc = getKeptArea(route, filters);
  // An area that gives way to a radius makes another search too, and so do keywords that give way to ideal features.
  const isSame =
    isUnchanged &&
    String(polyenc) === String(filterParams?.filters.polyenc ?? []) &&
    !(isSemanticSearchOn && filters.keywords);

  const fields = {
    section,
    polyenc,
    ...filters,
    ...(isSemanticSearchOn && { keywords: '' }),
    ...(semanticKeywords?.length && { semanticKeywords }),
  };

  const location = { value: geoLabel, identifier: geoIdentifier };

  return {
    search: {
      ...rest,
      geoSuggestion: { ...route.geoSuggestion, geoIdentifier, geoLabel },
      filterParams: {
        ...filterParams,
        page: 1,
        // In other words the same search would be asked for again, and its list lose its place.
        filters:
          isSame && filterParams
            ? { ...filterParams.filters, location, polyenc, semanticKeywords }
            : { location, ...fields },
      },
      semanticFeatures: semanticKeywords && semanticFeatures,
      key: (isSame && key) || randomUUID(),
      savedSearchId: isSame ? savedSearchId : undefined,
    },
    recentFilters: { geoSuggestion: route.geoSuggestion, category: 'residential', ...fields },
  };
}
