import type { SavedSearchChoices } from '@/features/account/alerts';
import type { StoredSavedSearch } from '@/features/search/labels';
import type { Taxonomy } from '@/services/analytics';
import type { GeoSuggestion, RecentSearch, SearchParamsFilters } from '@/state/search-filters';

// The contents are in `saved-sheets`, so that opening a sheet does not bring them into the first script.

export const SAVE_SEARCH_SHEET_ID = 'save-search-action-sheet';
export const SEARCH_ACTIONS_SHEET_ID = 'search-actions-action-sheet';

export type SaveSearchPayload = {
  filters: SearchParamsFilters;
  geoSuggestion?: Partial<GeoSuggestion>;
  analyticsTaxonomy?: Taxonomy;
  /** The saved search to edit, which is known by its id. Without one, the filters on show are saved anew. */
  editSearch?: StoredSavedSearch;
  /** What the user had chosen before they were asked to sign in. */
  changes?: Partial<SavedSearchChoices>;
  /** Of the search on show that is to be saved. Its screens learn the id that the server gives to it. */
  searchKey?: string;
};

export type SearchActionsPayload = { search: StoredSavedSearch | RecentSearch };

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [SAVE_SEARCH_SHEET_ID]: SaveSearchPayload;
    [SEARCH_ACTIONS_SHEET_ID]: SearchActionsPayload;
  }
}
