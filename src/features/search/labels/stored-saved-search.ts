import type { SavedSearchesQuery, SavedSearchFiltersFragment, SavedSearchFragment } from '@/graphql';
import {
  toSearchType,
  type KeptSearchFilters,
  type SearchFilters,
  type WebSiteFilter,
} from '@/state/search-filters';
import { logger } from '@/utils/logger';

/** A saved search with its filters in the same form as a recent search's. */
export type StoredSavedSearch = Pick<
  SavedSearchFragment,
  'id' | 'name' | 'searchFp' | 'alerts' | 'descriptionBulletsShort' | 'updatedOn'
> & {
  kind: 'saved';
  filters: KeptSearchFilters &
    Pick<
      SavedSearchFiltersFragment,
      'includeRetirementHomes' | 'includeSharedOwnership' | 'includeSharedAccommodation'
    >;
};

/** The server's list lacks these. Any other filter must be asked for, or opening the search would lose it. */
type UnlistedFilter = 'duration' | 'transportType' | 'incentive' | WebSiteFilter;
type ListedFilters = Record<Exclude<keyof SearchFilters, UnlistedFilter>, unknown>;

function withoutNulls<Fields extends object>(fields: Fields) {
  const present = Object.entries(fields).filter(([, value]) => value !== null);
  return Object.fromEntries(present) as {
    [Name in keyof Fields]: null extends Fields[Name] ? NonNullable<Fields[Name]> | undefined : Fields[Name];
  };
}

/** The server keeps "exclude" as an empty three-way value with its include flag off. */
function toThreeWay(value: string | undefined, isIncluded: boolean): string | undefined {
  return value === '' && !isIncluded ? 'false' : value;
}

function mapSavedSearchResponseToStoredSavedSearch(
  search: SavedSearchFragment & { filters: SavedSearchFiltersFragment },
): StoredSavedSearch {
  const { id, name, searchFp, alerts, descriptionBulletsShort, updatedOn } = search;
  const { geoSuggestion, ...filters } = withoutNulls(search.filters satisfies ListedFilters);

  return {
    kind: 'saved',
    id,
    name,
    searchFp,
    alerts,
    descriptionBulletsShort,
    updatedOn,
    filters: {
      ...filters,
      ...(geoSuggestion && { geoSuggestion: withoutNulls(geoSuggestion) }),
      section: toSearchType(filters.section),
      newHomes: filters.newHomes ?? 'include',
      isRetirementHome: toThreeWay(filters.isRetirementHome, filters.includeRetirementHomes),
      isSharedOwnership: toThreeWay(filters.isSharedOwnership, filters.includeSharedOwnership),
      isSharedAccommodation: toThreeWay(filters.isSharedAccommodation, filters.includeSharedAccommodation),
      isStudentAccommodation: filters.isStudentAccommodation ?? '',
      isAuction: filters.isAuction ?? '',
    },
  };
}

export function transformToStoredSavedSearches(
  answer: SavedSearchesQuery | null | undefined,
): StoredSavedSearch[] {
  return (answer?.user?.savedSearches ?? []).flatMap(({ filters, ...search }) => {
    if (filters) return [mapSavedSearchResponseToStoredSavedSearch({ ...search, filters })];
    // One broken search must not take the whole list with it.
    logger.warning('A saved search without filters was left out', { id: search.id });
    return [];
  });
}
