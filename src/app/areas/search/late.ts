export * as adViews from '@/features/common/ads/views';
export { IdealFeaturesActionSheetContent } from '@/screens/search/ideal-features';
export {
  AddTagsActionSheetContent,
  SearchPreferencesScreen,
  SmartTagTooltipActionSheetContent,
  TagTierActionSheetContent,
} from '@/screens/search/preferences';
export { SearchResultsMapListScreen } from '@/screens/search/results-map';
export { SignedInHome } from '@/screens/search/search-home/signed-in';
export {
  SemanticSearchFiltersIntroActionSheetContent,
  SemanticSearchFiltersScreen,
} from '@/screens/search/semantic';
