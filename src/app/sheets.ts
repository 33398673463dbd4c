import type { SheetTable } from '@/design-system/sheet';

import { late } from './late-code';

/** What the one bottom sheet can show. The ids are written as text, so that no feature is loaded for them. */
export const SHEETS: SheetTable = {
  'hidden-listing-reason-action-sheet': {
    title: 'Select reason',
    getContent: late('HiddenListingReasonSheet'),
  },
  'search-filters-action-sheet': {
    title: 'Update filters',
    getContent: late('SearchFiltersSheet'),
  },
  'semantic-match-indicator-action-sheet': {
    title: 'Match details',
    getContent: late('SemanticMatchSheet'),
  },
  'sort-results-action-sheet': {
    title: 'Sort by',
    getContent: late('SortResultsSheet'),
  },
};
