/*
 * Deletes a saved search on the server and evicts it from the Apollo cache, then calls forgetSaved
 * and reports the deletion.
 */
import type { ApolloCache } from '@apollo/client';

import { forgetSaved } from '@/features/search/on-show';
import { DELETE_SEARCH, GET_SAVED_SEARCHES } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import { change } from '@/services/network';
import { logger } from '@/utils/logger';

import { trackSearchWrite } from './search-writes';

/** Rejects unless the search is deleted, which another device may have done before. */
export async function handleUnSaveSearchAttempt(searchId: string, taxonomy?: Taxonomy): Promise<void> {
  // Evicts the entity itself. Apollo leaves dangling references out of a list when it reads one,
  // so the list needn't be rewritten.
  const removeFromList = (cache: ApolloCache) => {
    cache.evict({ id: cache.identify({ __typename: 'SavedSearch', id: searchId }) });
  };
  logger.info('Deleting search', { searchId });
  // The last function tells from the user's list whether the search is gone: an empty list says
  // yes, a missing one no.
  const { answer } = await change(
    { query: GET_SAVED_SEARCHES, entry: searchId },
    ({ send }) => send(DELETE_SEARCH, { input: { id: searchId } }, { update: removeFromList }),
    ({ user }) => user.savedSearches?.every(({ id }) => id !== searchId) ?? false,
  );
  forgetSaved(searchId);
  // Without an answer nothing is reported, though forgetSaved has run all the same.
  if (answer) trackSearchWrite({ eventName: 'Unsave Search', taxonomy });
}
