import { SearchSortOrder } from '@/config';
import { normalisedURLToSearchParams } from '@/features/search/path';
import { SMART_TAG_KEYS } from '@/services/search-profile';

import type { Samples } from './types';

const ignore = () => {};

export const searchSheetSamples: Samples = {
  'search-filters-action-sheet': ({ showSheet }) => {
    const search = normalisedURLToSearchParams('/for-sale/property/oxford/?q=Oxford');
    showSheet('search-filters-action-sheet', {
      payload: { filterName: 'bedrooms', search, updateFilters: ignore },
    });
  },
  'sort-results-action-sheet': ({ showSheet }) =>
    showSheet('sort-results-action-sheet', {
      payload: { sortOrder: SearchSortOrder.NEWEST_LISTINGS, hasSemanticKeywords: false, onSort: ignore },
    }),
  'ideal-features-action-sheet': ({ showSheet }) =>
    showSheet('ideal-features-action-sheet', {
      payload: { initialFeatures: [{ value: 'Home office', type: 'popular_feature' }], onApply: ignore },
      variant: 'rounded',
    }),
  'semantic-search-filters-intro-action-sheet': ({ showSheet }) =>
    showSheet('semantic-search-filters-intro-action-sheet', { payload: {}, variant: 'rounded' }),
  'semantic-match-indicator-action-sheet': ({ showSheet }) =>
    showSheet('semantic-match-indicator-action-sheet', {
      title: 'Great match',
      payload: { matchType: 'GREAT' },
    }),
  'add-tags-action-sheet': ({ showSheet }) =>
    showSheet('add-tags-action-sheet', {
      title: 'Add to Must haves',
      payload: { targetTier: 'must-have', unsetTags: [...SMART_TAG_KEYS], onAddTag: ignore },
    }),
  'tag-tier-action-sheet': ({ showSheet }) =>
    showSheet('tag-tier-action-sheet', {
      title: 'Garden',
      payload: { tag: 'garden', currentTier: 'nice-to-have', onChangeTier: ignore, onRemove: ignore },
    }),
  'smart-tag-tooltip-action-sheet': ({ showSheet }) =>
    showSheet('smart-tag-tooltip-action-sheet', { payload: {} }),
};
