export { handleUnSaveSearchAttempt } from './delete-search';
export { noteSavedSearch, toKeptFilters } from './find-saved-search';
export { formatFilters, type SearchChoices } from './format-filters';
export { openKeptSearch, openSavedSearchInLastOrder } from './open-search';
export { trackSearchWrite } from './search-writes';
export {
  SAVE_SEARCH_SHEET_ID,
  SEARCH_ACTIONS_SHEET_ID,
  type SaveSearchPayload,
  type SearchActionsPayload,
} from './sheets';
export { unpackKeptFilters } from './to-search';
export { useRecordSavedSearchView } from './use-record-saved-search-view';
export { useSavedSearch } from './use-saved-search';
export {
  getSavedSearchViewDates,
  SAVED_SEARCH_MAX_ENTRIES,
  setSavedSearchLastViewedAt,
  toAlertNumber,
  type SavedSearchViewDates,
} from './view-dates';
