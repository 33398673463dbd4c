import { transformToStoredSavedSearches } from '@/features/search/labels';
import { SAVE_SEARCH_SHEET_ID, SEARCH_ACTIONS_SHEET_ID, unpackKeptFilters } from '@/features/search/saved';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { navigate, SCREEN } from '@/navigation';
import { client } from '@/services/network';

import type { Samples } from './types';

async function loadSavedSearch() {
  const { data } = await client.query({ query: GET_SAVED_SEARCHES });
  const [search] = transformToStoredSavedSearches(data);
  if (!search) throw new Error('This account has no saved search');
  return search;
}

export const savedSamples: Samples = {
  'new-listings': async () => {
    const { alerts } = await loadSavedSearch();
    const listingIds = ['70000005', '70000010', '70000014', '70000016'];
    navigate(SCREEN.NEW_LISTINGS, { listingIds, alertId: alerts[0]?.id ?? '' });
  },
  'save-search-action-sheet': ({ showSheet }) => {
    const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
    const payload = unpackKeptFilters({ geoSuggestion, section: 'for-sale', radius: '1', bedsMin: '2' });
    showSheet(SAVE_SEARCH_SHEET_ID, { payload });
  },
  'search-actions-action-sheet': async ({ showSheet }) =>
    showSheet(SEARCH_ACTIONS_SHEET_ID, { payload: { search: await loadSavedSearch() } }),
};
