export {
  clearExpiredSmartTags,
  clearExpiredSmartTagsRent,
  resetForSaleFilters,
  resetToRentFilters,
  restoreFilters,
  setFilters,
  setRecommendedFlag,
  setSavedSearchId,
  setSmartTags,
  setSmartTagsRent,
  setSortOrder,
  updateFilter,
  type SupportedSmartTag,
} from './actions';
export { searchPersistence } from './persistence';
export {
  /** @internal */
  initialState,
  searchReducer,
} from './reducer';
export * from './selectors';
export { toFilterValues } from './to-filter-values';
