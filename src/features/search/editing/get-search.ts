import type { SearchRecord } from '@/navigation';

/** The search alone, out of the parameters of a screen that shows it. */
export function getSearch(params: SearchRecord): SearchRecord {
  const { key, geoSuggestion, isLocationFromAutocomplete, filterParams } = params;
  const { isOrderChosen, semanticFeatures, savedSearchId, isFromAlert } = params;
  return {
    key,
    geoSuggestion,
    isLocationFromAutocomplete,
    filterParams,
    isOrderChosen,
    semanticFeatures,
    savedSearchId,
    isFromAlert,
  } satisfies Record<keyof SearchRecord, unknown>;
}
