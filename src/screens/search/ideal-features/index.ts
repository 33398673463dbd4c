export { SemanticSearchFilterContent } from './components/semantic-search-filter-content';
export { IdealFeaturesActionSheetContent } from './ideal-features-sheet';
export { trackAddLater, trackSeeHomesCta } from './ideal-features-analytics';
