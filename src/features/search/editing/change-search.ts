import { SearchSortOrder } from '@/config';
import type { SearchRecord } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import type { SearchParamsFilters } from '@/state/search-filters';
import { isDeepEqual } from '@/utils/equal';

type Changes = Partial<Omit<SearchRecord, 'key' | 'filterParams' | 'savedSearchId'>> & {
  filters?: Partial<SearchParamsFilters>;
};

/**
 * Another search made of this one, by whatever filter, place or area. It is not the saved search any more, and it
 * keeps the order unless its ideal features change: those bring their own, and take it along when they go.
 */
export function changeSearch(search: SearchRecord, { filters, ...changes }: Changes = {}): SearchRecord {
  const { filterParams, isOrderChosen } = search;
  const changed = { ...filterParams.filters, ...filters };
  const features = changed.semanticKeywords ?? [];
  const keepsOrder = isDeepEqual(features, filterParams.filters.semanticKeywords ?? []);
  const ownOrder = features.length > 0 ? SearchSortOrder.BEST_MATCH : SearchSortOrder.RECOMMENDED;

  return {
    ...search,
    ...changes,
    key: randomUUID(),
    filterParams: {
      ...filterParams,
      page: 1,
      sortOrder: keepsOrder ? filterParams.sortOrder : ownOrder,
      filters: changed,
    },
    isOrderChosen: keepsOrder && isOrderChosen,
    savedSearchId: undefined,
  };
}
