export const SEARCH_LATE = {
  SearchResultsMapListScreen: () =>
    (require('@/screens/search/results-map') as typeof import('@/screens/search/results-map'))
      .SearchResultsMapListScreen,
  SignedInHome: () =>
    (
      require('@/screens/search/search-home/signed-in') as typeof import('@/screens/search/search-home/signed-in')
    ).SignedInHome,
};
