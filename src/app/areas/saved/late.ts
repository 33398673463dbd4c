export {
  SaveSearchActionSheetContent,
  SearchActionsActionSheetContentContainer,
} from '@/features/search/saved-sheets';
export { HiddenListingsScreen } from '@/screens/saved/hidden-listings';
export { SavedListingsScreen } from '@/screens/saved/home';
export { NewListingsScreen } from '@/screens/saved/new-listings';
