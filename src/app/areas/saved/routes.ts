import { SCREEN, TABS } from '@/navigation';

import { late } from '../../late-code';
import { IN_MEMORY, NO_HEADER, withBack, type Area } from '../area';

export const SAVED_AREA = {
  tabs: {
    [SCREEN.SAVED]: { screen: late('SavedListingsScreen') },
  },
  root: {
    [SCREEN.NEW_LISTINGS]: {
      screen: late('NewListingsScreen'),
      options: { ...NO_HEADER, title: 'New properties' },
      address: IN_MEMORY,
    },
    [SCREEN.HIDDEN_LISTINGS_SCREEN]: {
      screen: late('HiddenListingsScreen'),
      options: withBack('Hidden listings'),
      tab: TABS.ACCOUNT,
    },
  },
  sheets: {
    'save-search-action-sheet': {
      title: 'Save search',
      form: 'full-height',
      getContent: late('SaveSearchActionSheetContent'),
    },
    'search-actions-action-sheet': {
      title: 'Search options',
      getContent: late('SearchActionsActionSheetContentContainer'),
    },
  },
} satisfies Area;
