import { notify } from '@/design-system/toast';
import { changeSavedSearch, getSavedSearchChoices, type SavedSearchChoices } from '@/features/account/alerts';
import { reloadSavedSearches } from '@/features/account/saved-searches';
import { rememberPlace } from '@/features/common/place';
import {
  formatFilters,
  setSavedSearchLastViewedAt,
  trackSearchWrite,
  type SaveSearchPayload,
} from '@/features/search/saved';
import { GET_SAVED_SEARCHES, SAVE_NEW_SEARCH } from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { client, send } from '@/services/network';
import { logger } from '@/utils/logger';

function recordView(userId: number | undefined, alertNumber: number | null | undefined) {
  try {
    if (userId !== undefined && alertNumber) setSavedSearchLastViewedAt(userId, String(alertNumber));
  } catch (error) {
    // The search is saved all the same.
    logger.captureException(error);
  }
}

type Choices = {
  /** As the form shows them. */
  choices: SavedSearchChoices;
  /** Those that the user has changed. */
  changes: Partial<SavedSearchChoices>;
  /** Gets what the others were before the save, for another attempt when this one fails halfway. */
  keep: (choices: SavedSearchChoices) => void;
};

/**
 * Saves the filters on show. The server keeps one saved search for the same homes, and a save overwrites its name and
 * alerts. Only the answer tells whether there was one, and which: the list can show it with other filters, or have
 * changed since the form was filled in. It then gets back whatever the user has not changed.
 *
 * Rejects unless all is stored.
 */
export async function handleSaveSearchAttempt(
  { filters, analyticsTaxonomy: taxonomy, onSaved }: SaveSearchPayload,
  { choices: { name, push, email }, changes, keep }: Choices,
): Promise<void> {
  const isStillThere = rememberPlace();
  const userId = getSignedInUserId();
  await reloadSavedSearches();
  const before = client.readQuery({ query: GET_SAVED_SEARCHES })?.user.savedSearches;

  logger.info('Saving search', { filters: JSON.stringify(filters), push, email });
  const { searchFp, userAlertId } = await send(SAVE_NEW_SEARCH, {
    searchFields: formatFilters(filters, {
      name,
      mobile: push !== null,
      email: email !== null,
      emailFrequency: email ?? 0,
    }),
  });
  recordView(userId, userAlertId);

  const isSaved = (search: { searchFp: string }) => search.searchFp === searchFp;
  const met = before?.find(isSaved);
  if (met) {
    const own = getSavedSearchChoices(met);
    keep(own);
    await changeSavedSearch(met.id, { ...own, ...changes });
  }
  const id = (met ?? (await reloadSavedSearches())?.find(isSaved))?.id;
  if (id) onSaved?.(id);

  trackSearchWrite({ eventName: push === null ? 'Disable Push' : 'Enable Push', taxonomy });
  trackSearchWrite({
    eventName: 'Save Search',
    taxonomy: { ...taxonomy, push_enabled: push !== null, email_enabled: email !== null },
  });
  logger.info('Search saved successfully', { searchId: searchFp });
  notify({ type: 'success', heading: 'Search saved', text: isStillThere() ? undefined : name });
}
