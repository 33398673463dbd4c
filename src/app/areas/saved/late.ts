import {
  SaveSearchActionSheetContent,
  SearchActionsActionSheetContentContainer,
} from '@/features/search/saved-sheets';
import { HiddenListingsScreen } from '@/screens/saved/hidden-listings';
import { SavedListingsScreen } from '@/screens/saved/home';
import { NewListingsScreen } from '@/screens/saved/new-listings';

export const SAVED_LATE = {
  SavedListingsScreen: () => SavedListingsScreen,
  HiddenListingsScreen: () => HiddenListingsScreen,
  NewListingsScreen: () => NewListingsScreen,
  SaveSearchActionSheetContent: () => SaveSearchActionSheetContent,
  SearchActionsActionSheetContentContainer: () => SearchActionsActionSheetContentContainer,
};
