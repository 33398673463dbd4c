const sheets = () =>
  require('@/features/search/saved-sheets') as typeof import('@/features/search/saved-sheets');

export const SAVED_LATE = {
  SavedListingsScreen: () =>
    (require('@/screens/saved/home') as typeof import('@/screens/saved/home')).SavedListingsScreen,
  HiddenListingsScreen: () =>
    (require('@/screens/saved/hidden-listings') as typeof import('@/screens/saved/hidden-listings'))
      .HiddenListingsScreen,
  NewListingsScreen: () =>
    (require('@/screens/saved/new-listings') as typeof import('@/screens/saved/new-listings'))
      .NewListingsScreen,
  SaveSearchActionSheetContent: () => sheets().SaveSearchActionSheetContent,
  SearchActionsActionSheetContentContainer: () => sheets().SearchActionsActionSheetContentContainer,
};
