import { toNormalised } from 'postcode';

import type { GeoSuggestion } from '@/state/search-filters';

/** A lone half of an emoji, as some keyboards leave behind, cannot be encoded. */
const BROKEN_CHARACTER = /[\uD800-\uDFFF]/gu;

export function prepSearchTerm(text: string): string {
  return text.replace(/[,()]/g, '').trim();
}

/** Keeps the suggestions that can be shown and searched. */
export function filterGeoSuggestions(
  suggestions: readonly (GeoSuggestion | null)[] | null | undefined,
): GeoSuggestion[] {
  return (suggestions ?? []).flatMap((place) => (place?.geoIdentifier && place.geoLabel ? place : []));
}

/** What was typed as the one suggestion; a full postcode comes in its normal form. */
export function generateGeoSuggestionsAndUpdatedSearchValue(text: string) {
  const typed = text.replace(BROKEN_CHARACTER, '').trim();
  const value = toNormalised(typed) ?? typed;
  // The identifier becomes a segment of the search path, which a "/", "?" or "#" would cut.
  const geoIdentifier = encodeURIComponent(value.replaceAll(' ', '-'));
  const suggestions: GeoSuggestion[] = [{ geoIdentifier, geoLabel: value }];
  return { value, suggestions };
}

/** Those of an earlier answer that still begin with what has been typed since. */
export function narrowGeoSuggestions(suggestions: GeoSuggestion[], text: string): GeoSuggestion[] {
  const term = prepSearchTerm(text).toLowerCase();
  return suggestions.filter(({ geoLabel }) => prepSearchTerm(geoLabel).toLowerCase().startsWith(term));
}

/** The length of the longest beginning of the text that occurs anywhere in the label. */
export function getBoldCharsLength(searchValue: string, label = ''): number {
  const haystack = label.toLowerCase();
  let length = searchValue.length;
  while (length > 0 && !haystack.includes(searchValue.slice(0, length).toLowerCase())) length--;
  return length;
}
