import type { Reference } from '@apollo/client';

import { reloadSavedSearches } from '@/features/account/saved-searches';
import { forgetSaved } from '@/features/search/on-show';
import { DELETE_SEARCH } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import { getSignedInUserId } from '@/services/current-user';
import { client, send } from '@/services/network';
import { logger } from '@/utils/logger';

import { trackSearchWrite } from './search-writes';

function unSaveSearch(userId: number, searchId: string) {
  client.cache.modify<{ savedSearches: readonly Reference[] | null }>({
    id: client.cache.identify({ __typename: 'User', userId }),
    fields: {
      savedSearches: (searches, { readField }) =>
        Array.isArray(searches)
          ? searches.filter((search) => readField('id', search) !== searchId)
          : searches,
    },
  });
}

/** The server refuses to delete what has been deleted on another device, or by a request whose answer was lost. */
async function isGone(searchId: string): Promise<boolean> {
  const searches = await reloadSavedSearches();
  return searches?.every(({ id }) => id !== searchId) ?? false;
}

/** Rejects unless the search is deleted. */
export async function handleUnSaveSearchAttempt(searchId: string, taxonomy?: Taxonomy): Promise<void> {
  const userId = getSignedInUserId();
  logger.info('Deleting search', { searchId });
  try {
    await send(DELETE_SEARCH, { input: { id: searchId } });
  } catch (error) {
    if (await isGone(searchId)) return forgetSaved(searchId);
    throw error;
  }

  if (userId !== undefined) unSaveSearch(userId, searchId);
  forgetSaved(searchId);
  trackSearchWrite({ eventName: 'Unsave Search', taxonomy });
}
