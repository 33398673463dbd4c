import { notify } from '@/design-system/toast';
import { changeSavedSearch, getSavedSearchChoices, type SavedSearchChoices } from '@/features/account/alerts';
import { reloadSavedSearches } from '@/features/account/saved-searches';
import { rememberPlace } from '@/features/common/place';
import type { StoredSavedSearch } from '@/features/search/labels';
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

export type SavedSearches = Awaited<ReturnType<typeof reloadSavedSearches>>;

type Attempt = {
  /** As the form shows them. */
  choices: SavedSearchChoices;
  /** Those that the user has changed. */
  changes: Partial<SavedSearchChoices>;
  /** The saved search that the server's list shows like this one. */
  alike: StoredSavedSearch | undefined;
  /** The list before the first attempt. One whose answer was lost may have overwritten a search all the same. */
  before: { current: SavedSearches };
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
  { choices, changes, alike, before }: Attempt,
): Promise<void> {
  const isStillThere = rememberPlace();
  const userId = getSignedInUserId();
  before.current ??=
    (await reloadSavedSearches()) ?? client.readQuery({ query: GET_SAVED_SEARCHES })?.user.savedSearches;

  const { push, email } = choices;
  // Most likely it is the one that looks alike, which then never goes without its name.
  const name = changes.name ?? (alike?.name || choices.name);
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
  const met = before.current?.find(isSaved);
  const wanted = met ? { ...getSavedSearchChoices(met), ...changes } : choices;
  const id = ((await reloadSavedSearches())?.find(isSaved) ?? met)?.id;
  if (id && (met || wanted.name !== name)) await changeSavedSearch(id, wanted);
  if (id) onSaved?.(id);

  trackSearchWrite({ eventName: push === null ? 'Disable Push' : 'Enable Push', taxonomy });
  trackSearchWrite({
    eventName: 'Save Search',
    taxonomy: { ...taxonomy, push_enabled: push !== null, email_enabled: email !== null },
  });
  logger.info('Search saved successfully', { searchId: searchFp });
  const savedAs = wanted.name || choices.name;
  const text = isStillThere() && savedAs === choices.name ? undefined : savedAs;
  notify({ type: 'success', heading: 'Search saved', text });
}
