import { SearchSortOrder } from '@/config';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

export const SORT_RESULTS_ACTION_SHEET_ID = 'sort-results-action-sheet';

export const SORT_OPTIONS: Record<SearchSortOrder, string> = {
  [SearchSortOrder.RECOMMENDED]: 'Recommended',
  [SearchSortOrder.BEST_MATCH]: 'Best match',
  [SearchSortOrder.NEWEST_LISTINGS]: 'Most recent',
  [SearchSortOrder.HIGHEST_PRICE]: 'Highest price',
  [SearchSortOrder.LOWEST_PRICE]: 'Lowest price',
  [SearchSortOrder.MOST_REDUCED]: 'Most reduced',
  [SearchSortOrder.LARGEST_SIZE]: 'Largest floor area',
  [SearchSortOrder.SMALLEST_SIZE]: 'Smallest floor area',
};

export function isSizeSort(order: SearchSortOrder): boolean {
  return order === SearchSortOrder.LARGEST_SIZE || order === SearchSortOrder.SMALLEST_SIZE;
}

/** The orders that a search can have under this user's experiments. */
export function useSortOrders(hasSemanticKeywords: boolean): SearchSortOrder[] {
  const showsSize = useIsFlagOn(AmplitudeFlag.SIZE_DISPLAY);
  const hasBestMatch = useIsFlagOn(AmplitudeFlag.SEMANTIC_SEARCH) && hasSemanticKeywords;

  return Object.values(SearchSortOrder).filter((order) =>
    order === SearchSortOrder.BEST_MATCH ? hasBestMatch : showsSize || !isSizeSort(order),
  );
}
