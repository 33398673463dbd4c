export { ResultsSearchBar } from './components/results-search-bar';
export { SaveSearchButton } from './components/save-search-button';
export { SearchResultsScreen } from './search-results-screen';
export { SortResultsActionSheetContent } from './sort/sort-results-action-sheet-content';
