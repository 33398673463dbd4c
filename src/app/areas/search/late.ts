export const SEARCH_LATE = {
  SearchResultsMapListScreen: () =>
    (require('@/screens/search/results-map') as typeof import('@/screens/search/results-map'))
      .SearchResultsMapListScreen,
  NewHomesListingCarousel: () =>
    (
      require('@/screens/search/search-results/new-homes') as typeof import('@/screens/search/search-results/new-homes')
    ).NewHomesListingCarousel,
  adViews: () => require('@/features/common/ad-views') as typeof import('@/features/common/ad-views'),
  SignedInHome: () =>
    (
      require('@/screens/search/search-home/signed-in') as typeof import('@/screens/search/search-home/signed-in')
    ).SignedInHome,
};
