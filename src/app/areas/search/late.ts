export const SEARCH_LATE = {
  SignedInHome: () =>
    (
      require('@/screens/search/search-home/signed-in') as typeof import('@/screens/search/search-home/signed-in')
    ).SignedInHome,
};
