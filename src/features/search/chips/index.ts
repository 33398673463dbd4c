export { AppliedFilters } from './applied-filters';
export { computeFilters, type AppliedFilterChip } from './compute-filters';
export {
  SEARCH_FILTERS_ACTION_SHEET_ID,
  SearchFiltersActionSheetContent,
} from './search-filters-action-sheet';
export { useShownChips } from './use-shown-chips';
