import { useCallback } from 'react';

import { openKeptSearch } from '@/features/search/saved';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { deleteRecentSearches, getRecentSearches } from '@/state/user';

export function useRecentSearches() {
  const dispatch = useAppDispatch();
  const recentSearches = useAppSelector(getRecentSearches);

  const handleClearRecentSearches = useCallback(() => void dispatch(deleteRecentSearches()), [dispatch]);

  return { recentSearches, handleSelectRecentSearch: openKeptSearch, handleClearRecentSearches };
}
