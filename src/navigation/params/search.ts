import type { SearchType } from '@/config';
import type { ListingItem, SearchResultsData } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';
import type { GeoSuggestion, SearchParams } from '@/state/search-filters';
import type { Coordinates } from '@/utils/coordinates';

import type { SCREEN } from '../screen';

/** One wish of a semantic search, with the way it was chosen. */
export type IdealFeature = {
  value: string;
  /** "preselected" came with a search, which does not tell how. */
  type: 'feature_input' | 'popular_feature' | 'custom_input' | 'preselected';
};

/**
 * One listing search with all that belongs to it. The results, the map and the filters hand it on whole, and
 * `changeSearch` makes another search of it.
 */
export type SearchRecord = {
  /** Tells it from another search, however alike they look. */
  key: string;
  geoSuggestion: GeoSuggestion;
  /** False when the place was typed rather than picked. */
  isLocationFromAutocomplete?: boolean;
  /** Without an order, the results start in the one that was last chosen. */
  filterParams: SearchParams;
  /** The user chose the order for these results. Otherwise ideal features bring their own. */
  isOrderChosen?: boolean;
  /** How the ideal features among the filters were chosen. */
  semanticFeatures?: IdealFeature[];
  /** The saved search that was opened here, or that this one was saved as. Any change to the search drops it. */
  savedSearchId?: string;
  /** An alert's news led to it, and not what the user was searching for before. */
  isFromAlert?: boolean;
};

export type SearchResultsRouteParams = SearchRecord & {
  /** The first page, if it was fetched before the screen opened. */
  searchResults?: SearchResultsData;
  mapViewCoordinates?: Coordinates;
  finding_method?: string;
};

/** Beside the search, what the list has found. The map shows that until its own search has answered. */
export type SearchResultsMapViewRouteParams = SearchRecord & {
  totalResults: number;
  totalResultsWasLimited: boolean;
  rawData: readonly ListingItem[];
  /** The searched area as a GeoJSON geometry. */
  polygon?: unknown;
  mapViewCoordinates?: Coordinates;
  analyticsTaxonomy: Taxonomy;
};

/**
 * The search to edit. A new one brings its place alone, and a link not even that: they begin with the filters of the
 * last search.
 */
export type SearchFiltersRouteParams = Partial<Omit<SearchRecord, 'geoSuggestion'>> & {
  geoSuggestion: Partial<GeoSuggestion>;
  section?: SearchType;
  /** The store holds the search already, with what the user has changed of it since. */
  isInStore?: boolean;
  /** The search keeps the ideal features that it has, and is not asked for others. */
  skipSemanticFlow?: boolean;
};

/** The search that is about to get its ideal features. */
export type SemanticSearchRouteParams = SearchRecord & {
  searchResultCount: number | null;
  /** The one that was started here last, with or without them. */
  started?: SearchRecord;
};

export type SearchStackParams = {
  [SCREEN.SEARCH_HOME]: undefined;
  [SCREEN.SEARCH_LOCATIONS]: undefined;
  [SCREEN.SEARCH_FILTERS]: SearchFiltersRouteParams;
  [SCREEN.SEARCH_RESULTS]: SearchResultsRouteParams;
  [SCREEN.SEARCH_RESULTS_MAP_VIEW]: SearchResultsMapViewRouteParams;
  [SCREEN.SEARCH_PREFERENCES]: undefined;
  [SCREEN.SEARCH_SEMANTIC]: SemanticSearchRouteParams;
};
