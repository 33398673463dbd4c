import { createElement } from 'react';

import { screenOptions } from '@/design-system/header';
import { SearchFiltersActionSheetContent } from '@/features/search/chips';
import { SCREEN } from '@/navigation';
import { SearchFiltersScreen } from '@/screens/search/search-filters';
import { SearchScreen } from '@/screens/search/search-home';
import { SearchLocationsScreen } from '@/screens/search/search-locations';
import { SearchResultsScreen, SortResultsActionSheetContent } from '@/screens/search/search-results';
import { AmplitudeFlag } from '@/services/flags';

import { late } from '../../late-code';
import { type Area, IN_MEMORY, withBack } from '../area';

const SignedInHome = late('SignedInHome')();

function SearchHome() {
  return createElement(SearchScreen, { SignedInHome });
}

export const SEARCH_AREA = {
  root: {
    [SCREEN.SEARCH_PREFERENCES]: {
      screen: late('SearchPreferencesScreen'),
      options: withBack('Your search preferences'),
      flag: AmplitudeFlag.NEW_SEARCH_SCREEN_V3,
    },
  },
  searchStack: {
    [SCREEN.SEARCH_HOME]: { screen: () => SearchHome },
    [SCREEN.SEARCH_LOCATIONS]: {
      screen: () => SearchLocationsScreen,
    },
    // These two have addresses of their own, see search-address.ts.
    [SCREEN.SEARCH_FILTERS]: {
      screen: () => SearchFiltersScreen,
      address: IN_MEMORY,
    },
    [SCREEN.SEARCH_RESULTS]: {
      screen: () => SearchResultsScreen,
      address: IN_MEMORY,
    },
    [SCREEN.SEARCH_RESULTS_MAP_VIEW]: { screen: late('SearchResultsMapListScreen'), address: IN_MEMORY },
    [SCREEN.SEARCH_PREFERENCES]: {
      screen: late('SearchPreferencesScreen'),
      options: { ...screenOptions, ...withBack('Your search preferences'), headerShown: true },
      flag: AmplitudeFlag.NEW_SEARCH_SCREEN_V3,
    },
    [SCREEN.SEARCH_SEMANTIC]: { screen: late('SemanticSearchFiltersScreen'), address: IN_MEMORY },
  },
  sheets: {
    'search-filters-action-sheet': {
      title: 'Update filters',
      form: 'flush',
      getContent: () => SearchFiltersActionSheetContent,
    },
    'ideal-features-action-sheet': {
      title: 'Ideal features',
      getContent: late('IdealFeaturesActionSheetContent'),
    },
    'semantic-search-filters-intro-action-sheet': {
      title: '',
      getContent: late('SemanticSearchFiltersIntroActionSheetContent'),
    },
    'add-tags-action-sheet': { title: 'Add tags', getContent: late('AddTagsActionSheetContent') },
    'tag-tier-action-sheet': { title: 'Move preference', getContent: late('TagTierActionSheetContent') },
    'smart-tag-tooltip-action-sheet': {
      title: 'Why are we asking this?',
      getContent: late('SmartTagTooltipActionSheetContent'),
    },
    'sort-results-action-sheet': {
      title: 'Sort by',
      getContent: () => SortResultsActionSheetContent,
    },
  },
} satisfies Area;
