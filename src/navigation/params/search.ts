import type { SearchType } from '@/config';
import type { ListingItem, SearchResultsData } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';
import type { GeoSuggestion, Polyenc, SearchParams } from '@/state/search-filters';
import type { Coordinates } from '@/utils/coordinates';

import type { SCREEN } from '../screen';

/** One wish of a semantic search, with the way it was chosen. */
export type IdealFeature = {
  value: string;
  /** "preselected" came with a search, which does not tell how. */
  type: 'feature_input' | 'popular_feature' | 'custom_input' | 'preselected';
};

type SearchRouteParams = {
  geoSuggestion: GeoSuggestion;
  filterParams: SearchParams;
  /** False when the place was typed rather than picked. */
  isLocationFromAutocomplete?: boolean;
};

export type SearchResultsRouteParams = SearchRouteParams & {
  /** The first page, when whoever opens the screen has fetched it already. */
  searchResults?: SearchResultsData;
  mapViewCoordinates?: Coordinates;
  semanticFeatures?: IdealFeature[];
  /** The order was chosen on these results. Otherwise a search with ideal features starts with the best match. */
  isOrderChosen?: boolean;
  finding_method?: string;
};

/** Beside the search, what the list has found. The map shows that until its own search has answered. */
export type SearchResultsMapViewRouteParams = SearchRouteParams & {
  totalResults: number;
  totalResultsWasLimited: boolean;
  rawData: readonly ListingItem[];
  /** The searched area as a GeoJSON geometry. */
  polygon?: unknown;
  mapViewCoordinates?: Coordinates;
  analyticsTaxonomy: Taxonomy;
};

export type SearchStackParams = {
  [SCREEN.SEARCH_HOME]: undefined;
  [SCREEN.SEARCH_LOCATIONS]: undefined;
  [SCREEN.SEARCH_FILTERS]: {
    /** Empty when a link opens the filters without a place. */
    geoSuggestion: Partial<GeoSuggestion>;
    section?: SearchType;
    isLocationFromAutocomplete?: boolean;
    skipSemanticFlow?: boolean;
    existingSemanticFeatures?: IdealFeature[];
    polyenc?: Polyenc;
  };
  [SCREEN.SEARCH_RESULTS]: SearchResultsRouteParams;
  [SCREEN.SEARCH_RESULTS_MAP_VIEW]: SearchResultsMapViewRouteParams;
  [SCREEN.SEARCH_PREFERENCES]: undefined;
  [SCREEN.SEARCH_SEMANTIC]: SearchRouteParams & { searchResultCount: number | null };
};
