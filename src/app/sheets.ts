import type { SheetTable } from '@/design-system/sheet';

/**
 * What the one bottom sheet can show, by id. Write the id as text and `require` the content inside
 * `getContent`, so that no feature is loaded before its sheet opens.
 */
export const SHEETS: SheetTable = {
  'hidden-listing-reason-action-sheet': {
    title: 'Select reason',
    getContent: () => require('@/features/hidden-listings').HiddenListingReasonActionSheetContent,
  },
  'search-filters-action-sheet': {
    title: 'Update filters',
    getContent: () => require('@/features/filter-chips').SearchFiltersActionSheetContent,
  },
  'semantic-match-indicator-action-sheet': {
    title: 'Match details',
    getContent: () => require('@/features/listing-card').SemanticMatchIndicatorActionSheetContent,
  },
  'sort-results-action-sheet': {
    title: 'Sort by',
    getContent: () => require('@/screens/search/search-results').SortResultsActionSheetContent,
  },
};
