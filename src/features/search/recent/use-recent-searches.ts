import { useCallback } from 'react';

import { SearchSortOrder } from '@/config';
import { loadSearchForEditing } from '@/features/search/editing';
import { openInTabs, SCREEN } from '@/navigation';
import { setSavedSearchId } from '@/state/search';
import type { RecentSearch, SearchParams } from '@/state/search-filters';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { deleteRecentSearches, getRecentSearches } from '@/state/user';

export function useRecentSearches() {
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

      loadSearchForEditing(filterParams);
      dispatch(setSavedSearchId(null));
      openInTabs(SCREEN.SEARCH_RESULTS, { geoSuggestion, filterParams });
    },
    [dispatch],
  );

  const handleClearRecentSearches = useCallback(() => void dispatch(deleteRecentSearches()), [dispatch]);

  return { recentSearches, handleSelectRecentSearch, handleClearRecentSearches };
}
