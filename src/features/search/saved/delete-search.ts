import type { Reference } from '@apollo/client';

import { DELETE_SEARCH } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import { getSignedInUserId } from '@/services/current-user';
import { client, send } from '@/services/network';
import { logger } from '@/utils/logger';

import { removeNotes } from './saved-search-notes';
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

/** Rejects unless the server has deleted the search. */
export async function handleUnSaveSearchAttempt(searchId: string, taxonomy?: Taxonomy): Promise<void> {
  const userId = getSignedInUserId();
  logger.info('Deleting search', { searchId });
  await send(DELETE_SEARCH, { input: { id: searchId } });

  removeNotes(searchId);
  if (userId !== undefined) unSaveSearch(userId, searchId);
  trackSearchWrite({ eventName: 'Unsave Search', taxonomy });
}
