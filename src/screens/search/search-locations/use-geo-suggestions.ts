import { skipToken } from '@apollo/client/react';

import { GET_SEARCH_SUGGESTIONS } from '@/graphql';
import { useQuery } from '@/services/network';

import {
  filterGeoSuggestions,
  generateGeoSuggestionsAndUpdatedSearchValue,
  narrowGeoSuggestions,
  prepSearchTerm,
} from './geo-suggestions';

/** The places for a text; never an empty list, as the text itself stands in. Only the latest text is watched. */
export function useGeoSuggestions(text: string) {
  const { data, previousData, loading, error, refetch } = useQuery(
    GET_SEARCH_SUGGESTIONS,
    text ? { variables: { locationPrefix: prepSearchTerm(text) } } : skipToken,
  );

  // Rows that still fit stay until the answer is here, or the list would blink at every key.
  const places = loading
    ? narrowGeoSuggestions(filterGeoSuggestions(previousData?.geoSuggestion), text)
    : filterGeoSuggestions(data?.geoSuggestion);

  const shown =
    !error && places.length > 0
      ? { suggestions: places, value: text, isFromAutocomplete: true, loading: false }
      : { ...generateGeoSuggestionsAndUpdatedSearchValue(text), isFromAutocomplete: false, loading };
  return { ...shown, error, refetch };
}
