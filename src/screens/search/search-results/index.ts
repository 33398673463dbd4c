export { SearchResultsScreen } from './search-results-screen';
export { SortResultsActionSheetContent } from './sort/sort-results-action-sheet-content';
