import { useCallback } from 'react';

import { SearchSortOrder } from '@/config';
import { SCREEN, TABS, useAppNavigation } from '@/navigation';
import { setFilters, setSavedSearchId } from '@/state/search';
import type { RecentSearch, SearchParams } from '@/state/search-filters';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { deleteRecentSearches, getRecentSearches } from '@/state/user';

export function useRecentSearches() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const recentSearches = useAppSelector(getRecentSearches);

  const handleSelectRecentSearch = useCallback(
    ({ filters: { geoSuggestion: place, ...filters } }: RecentSearch) => {
      const geoSuggestion = {
        ...place,
        geoIdentifier: place?.geoIdentifier ?? '',
        geoLabel: place?.geoLabel ?? '',
      };
      const location = { value: geoSuggestion.geoLabel, identifier: geoSuggestion.geoIdentifier };
      const filterParams: SearchParams = {
        page: 1,
        filters: { location, ...filters },
        sortOrder: SearchSortOrder.NEWEST_LISTINGS,
      };

      dispatch(setFilters(filterParams));
      dispatch(setSavedSearchId(null));
      navigation.navigate(SCREEN.TABS, {
        screen: TABS.SEARCH_NAVIGATOR,
        params: { screen: SCREEN.SEARCH_RESULTS, params: { geoSuggestion, filterParams } },
      });
    },
    [dispatch, navigation],
  );

  const handleClearRecentSearches = useCallback(() => void dispatch(deleteRecentSearches()), [dispatch]);

  return { recentSearches, handleSelectRecentSearch, handleClearRecentSearches };
}
