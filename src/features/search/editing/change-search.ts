import { SearchSortOrder } from '@/config';
import type { SearchRecord } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import type { SearchParamsFilters } from '@/state/search-filters';
import { isDeepEqual } from '@/utils/equal';

type Changes = Partial<Omit<SearchRecord, 'key' | 'filterParams' | 'savedSearchId'>> & {
  filters?: Partial<SearchParamsFilters>;
};

/**
 * Makes a new search from this one, with other filters or another place. It no longer counts as the saved search. It
 * keeps the order unless its ideal features change, as searches with and without them have different default orders.
 */
export function changeSearch(search: SearchRecord, { filters, ...changes }: Changes = {}): SearchRecord {
  const { filterParams, isOrderChosen } = search;
  const changed = { ...filterParams.filters, ...filters };
  const features = changed.semanticKeywords ?? [];
  const keepsOrder = isDeepEqual(features, filterParams.filters.semanticKeywords ?? []);
  const defaultOrder = features.length > 0 ? SearchSortOrder.BEST_MATCH : SearchSortOrder.RECOMMENDED;

  return {
    ...search,
    ...changes,
    key: randomUUID(),
    filterParams: {
      ...filterParams,
      page: 1,
      sortOrder: keepsOrder ? filterParams.sortOrder : defaultOrder,
      filters: changed,
    },
    isOrderChosen: keepsOrder && isOrderChosen,
    savedSearchId: undefined,
  };
}
