export { AppliedFilters } from './applied-filters';
export { SearchFiltersActionSheetContent } from './search-filters-action-sheet';
export { useShownChips } from './use-shown-chips';
