import { SearchSortOrder } from '@/config';
import { AmplitudeFlag, isFlagOn } from '@/services/flags';
import { selectFiltersBySection, type SearchParams } from '@/state/search-filters';

import { toSnakeCase } from './name-case';
import { toQueryStringNormalised } from './query-string';

/** The server knows more orders than the sort sheet offers. */
type PathParams = Omit<SearchParams, 'sortOrder'> & { sortOrder?: string };

function withoutSorts(sortOrder: string | undefined, ...unavailable: string[]): string | undefined {
  return sortOrder && unavailable.includes(sortOrder) ? SearchSortOrder.RECOMMENDED : sortOrder;
}

function sanitiseSizeParams(params: PathParams): PathParams {
  if (isFlagOn(AmplitudeFlag.SIZE_DISPLAY)) return params;
  return {
    ...params,
    sortOrder: withoutSorts(params.sortOrder, SearchSortOrder.LARGEST_SIZE, SearchSortOrder.SMALLEST_SIZE),
    filters: { ...params.filters, sizeSqft: undefined },
  };
}

function sanitiseSemanticParams(params: PathParams): PathParams {
  const isOn = isFlagOn(AmplitudeFlag.SEMANTIC_SEARCH);
  const semanticKeywords = isOn
    ? (params.filters.semanticKeywords ?? []).map(toSnakeCase).filter(Boolean)
    : [];
  return {
    ...params,
    sortOrder:
      semanticKeywords.length > 0
        ? params.sortOrder
        : withoutSorts(params.sortOrder, SearchSortOrder.BEST_MATCH),
    filters: { ...params.filters, semanticKeywords },
  };
}

/**
 * The one name of a search, shared with the server and the web site:
 * "/for-sale/property/oxford/?beds_min=2&pn=1&q=Oxford". Equal searches give equal paths.
 * The place's identifier goes in as it is, because the server's own may hold "/".
 */
export function getNormalisedSearchURL(params: PathParams): string {
  const { filters, ...request } = sanitiseSemanticParams(sanitiseSizeParams(params));
  const { section, location, ...fields } = selectFiltersBySection(filters);
  const query = toQueryStringNormalised({ ...request, ...fields, q: location.value });
  return `/${section}/property/${location.identifier}/?${query}`;
}
