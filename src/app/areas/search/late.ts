import { NativeAdSlot, PartnerBanner } from '@/features/common/ads/views';
import { IdealFeaturesActionSheetContent } from '@/screens/search/ideal-features';
import {
  AddTagsActionSheetContent,
  SearchPreferencesScreen,
  SmartTagTooltipActionSheetContent,
  TagTierActionSheetContent,
} from '@/screens/search/preferences';
import { SearchResultsMapListScreen } from '@/screens/search/results-map';
import { SignedInHome } from '@/screens/search/search-home/signed-in';
import {
  SemanticSearchFiltersIntroActionSheetContent,
  SemanticSearchFiltersScreen,
} from '@/screens/search/semantic';

export const SEARCH_LATE = {
  SearchResultsMapListScreen: () => SearchResultsMapListScreen,
  SemanticSearchFiltersScreen: () => SemanticSearchFiltersScreen,
  SemanticSearchFiltersIntroActionSheetContent: () => SemanticSearchFiltersIntroActionSheetContent,
  IdealFeaturesActionSheetContent: () => IdealFeaturesActionSheetContent,
  SearchPreferencesScreen: () => SearchPreferencesScreen,
  AddTagsActionSheetContent: () => AddTagsActionSheetContent,
  TagTierActionSheetContent: () => TagTierActionSheetContent,
  SmartTagTooltipActionSheetContent: () => SmartTagTooltipActionSheetContent,
  adViews: () => ({ NativeAdSlot, PartnerBanner }),
  SignedInHome: () => SignedInHome,
};
