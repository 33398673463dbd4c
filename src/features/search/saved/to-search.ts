import type { StoredSavedSearch } from '@/features/search/labels';
import {
  toMonthlyRents,
  type GeoSuggestion,
  type KeptSearchFilters,
  type RecentSearch,
  type SearchParamsFilters,
} from '@/state/search-filters';

type Unpacked = { geoSuggestion: GeoSuggestion; filters: SearchParamsFilters };

/** A saved or recent search in the form that requests take. Rents stay as they are stored, weekly ones too. */
export function unpackKeptFilters({ geoSuggestion: place, ...filters }: KeptSearchFilters): Unpacked {
  const { geoIdentifier = '', geoLabel = '' } = place ?? {};
  return {
    geoSuggestion: { ...place, geoIdentifier, geoLabel },
    filters: { location: { value: geoLabel, identifier: geoIdentifier }, ...filters },
  };
}

/** The same in the form that the results show. */
export function toSearch(search: StoredSavedSearch | RecentSearch): Unpacked {
  const { geoSuggestion, filters } = unpackKeptFilters(search.filters);
  return { geoSuggestion, filters: toMonthlyRents(filters) };
}
