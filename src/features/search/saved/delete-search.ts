import type { Reference } from '@apollo/client';

import { DELETE_SEARCH } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import { getSignedInUserId } from '@/services/current-user';
import { client, send } from '@/services/network';
import { logger } from '@/utils/logger';

import { reportFailedWrite, trackSearchWrite } from './search-writes';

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

/** Deletes a saved search, and answers whether it is gone. A failure raises its own toast. */
export async function handleUnSaveSearchAttempt(searchId: string, taxonomy?: Taxonomy): Promise<boolean> {
  const userId = getSignedInUserId();
  if (userId === undefined) return false;

  logger.info('Deleting search', { searchId });
  try {
    await send(DELETE_SEARCH, { input: { id: searchId } });
  } catch (error) {
    return reportFailedWrite(error, { searchId });
  }

  unSaveSearch(userId, searchId);
  trackSearchWrite({ eventName: 'Unsave Search', taxonomy });
  return true;
}
