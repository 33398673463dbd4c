export { SemanticSearchFiltersIntroActionSheetContent } from './components/intro-sheet';
export { SemanticSearchFiltersScreen } from './semantic-search-filters-screen';
