export { handleUnSaveSearchAttempt } from './delete-search';
export { formatFilters, toComparable } from './format-filters';
export { openKeptSearch, openSavedSearchInLastOrder } from './open-search';
export { noteSave, useIsBeingSaved } from './saves-on-their-way';
export { trackSearchWrite } from './search-writes';
export {
  SAVE_SEARCH_SHEET_ID,
  SEARCH_ACTIONS_SHEET_ID,
  type SaveSearchPayload,
  type SearchActionsPayload,
} from './sheets';
export { toSearch, unpackKeptFilters } from './to-search';
export { useRecordSavedSearchView } from './use-record-saved-search-view';
export {
  getSavedSearchViewDates,
  SAVED_SEARCH_MAX_ENTRIES,
  setSavedSearchLastViewedAt,
  toAlertNumber,
  type SavedSearchViewDates,
} from './view-dates';
