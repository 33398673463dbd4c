import type { StoredSavedSearch } from '@/features/search/labels';
import { selectFiltersBySection, toQueryStringNormalised } from '@/features/search/path';
import { formatFilters, unpackKeptFilters } from '@/features/search/saved';
import type { SearchParamsFilters } from '@/state/search-filters';
import { tryDecodeURIComponent } from '@/utils/url';

const NO_CHOICES = { name: '', mobile: false, email: false, emailFrequency: 0 };

/** One text for all filters that a save would store alike, in whatever form or order they stand. */
function describe(filters: SearchParamsFilters): string {
  const {
    q: _label,
    newHomes,
    polyenc,
    ...fields
  } = formatFilters(selectFiltersBySection(filters, filters.section), NO_CHOICES);
  const stored = {
    ...fields,
    newHomes: newHomes === 'include' ? '' : newHomes,
    // A map's area is escaped when it comes from an address.
    polyenc: [polyenc ?? []].flat().map((area) => tryDecodeURIComponent(area ?? '')),
  };
  const sorted = Object.entries(stored).map(([field, value]) => [
    field,
    Array.isArray(value) ? [...value].sort() : value,
  ]);
  return toQueryStringNormalised(Object.fromEntries(sorted));
}

/**
 * The saved search that the server's list shows like these filters. It can be another one, since the list leaves out
 * travel times: good enough to fill in a form, and never to say which search is changed or deleted.
 */
export function findAlike(
  filters: SearchParamsFilters,
  searches: readonly StoredSavedSearch[],
): StoredSavedSearch | undefined {
  const description = describe(filters);
  return searches.find((search) => describe(unpackKeptFilters(search.filters).filters) === description);
}
