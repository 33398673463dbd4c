export const SEARCH_LATE = {
  SearchResultsMapListScreen: () =>
    (require('@/screens/search/results-map') as typeof import('@/screens/search/results-map'))
      .SearchResultsMapListScreen,
  NewHomesListingCarousel: () =>
    (
      require('@/screens/search/search-results/new-homes') as typeof import('@/screens/search/search-results/new-homes')
    ).NewHomesListingCarousel,
  SemanticFeedbackCard: () =>
    (
      require('@/screens/search/search-results/semantic-feedback') as typeof import('@/screens/search/search-results/semantic-feedback')
    ).SemanticFeedbackCard,
  SemanticSearchFiltersScreen: () =>
    (require('@/screens/search/semantic') as typeof import('@/screens/search/semantic'))
      .SemanticSearchFiltersScreen,
  SemanticSearchFiltersIntroActionSheetContent: () =>
    (require('@/screens/search/semantic') as typeof import('@/screens/search/semantic'))
      .SemanticSearchFiltersIntroActionSheetContent,
  IdealFeaturesActionSheetContent: () =>
    (require('@/screens/search/ideal-features') as typeof import('@/screens/search/ideal-features'))
      .IdealFeaturesActionSheetContent,
  SearchPreferencesScreen: () =>
    (require('@/screens/search/preferences') as typeof import('@/screens/search/preferences'))
      .SearchPreferencesScreen,
  AddTagsActionSheetContent: () =>
    (require('@/screens/search/preferences') as typeof import('@/screens/search/preferences'))
      .AddTagsActionSheetContent,
  TagTierActionSheetContent: () =>
    (require('@/screens/search/preferences') as typeof import('@/screens/search/preferences'))
      .TagTierActionSheetContent,
  SmartTagTooltipActionSheetContent: () =>
    (require('@/screens/search/preferences') as typeof import('@/screens/search/preferences'))
      .SmartTagTooltipActionSheetContent,
  adViews: () => require('@/features/common/ad-views') as typeof import('@/features/common/ad-views'),
  SignedInHome: () =>
    (
      require('@/screens/search/search-home/signed-in') as typeof import('@/screens/search/search-home/signed-in')
    ).SignedInHome,
};
