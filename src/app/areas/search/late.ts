import * as adViews from '@/features/common/ad-views';
import { IdealFeaturesActionSheetContent } from '@/screens/search/ideal-features';
import {
  AddTagsActionSheetContent,
  SearchPreferencesScreen,
  SmartTagTooltipActionSheetContent,
  TagTierActionSheetContent,
} from '@/screens/search/preferences';
import { SearchResultsMapListScreen } from '@/screens/search/results-map';
import { SignedInHome } from '@/screens/search/search-home/signed-in';
import { NewHomesListingCarousel } from '@/screens/search/search-results/new-homes';
import { SemanticFeedbackCard } from '@/screens/search/search-results/semantic-feedback';
import {
  SemanticSearchFiltersIntroActionSheetContent,
  SemanticSearchFiltersScreen,
} from '@/screens/search/semantic';

export const SEARCH_LATE = {
  SearchResultsMapListScreen: () => SearchResultsMapListScreen,
  NewHomesListingCarousel: () => NewHomesListingCarousel,
  SemanticFeedbackCard: () => SemanticFeedbackCard,
  SemanticSearchFiltersScreen: () => SemanticSearchFiltersScreen,
  SemanticSearchFiltersIntroActionSheetContent: () => SemanticSearchFiltersIntroActionSheetContent,
  IdealFeaturesActionSheetContent: () => IdealFeaturesActionSheetContent,
  SearchPreferencesScreen: () => SearchPreferencesScreen,
  AddTagsActionSheetContent: () => AddTagsActionSheetContent,
  TagTierActionSheetContent: () => TagTierActionSheetContent,
  SmartTagTooltipActionSheetContent: () => SmartTagTooltipActionSheetContent,
  adViews: () => adViews,
  SignedInHome: () => SignedInHome,
};
