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
import { GET_SAVED_SEARCHES, SAVE_NEW_SEARCH, type SavedSearchFragment } from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { client, send, watchSession } from '@/services/network';
import type { SearchParamsFilters } from '@/state/search-filters';
import { logger } from '@/utils/logger';

function recordView(userId: number | undefined, alertNumber: number | null | undefined) {
  try {
    if (userId !== undefined && alertNumber) setSavedSearchLastViewedAt(userId, String(alertNumber));
  } catch (error) {
    // The search is saved all the same.
    logger.captureException(error);
  }
}

type Attempt = {
  /** As the form shows them. */
  choices: SavedSearchChoices;
  /** Those that the user has changed. */
  changes: Partial<SavedSearchChoices>;
};

type Failed = Attempt & { before: Awaited<ReturnType<typeof reloadSavedSearches>> };

/** Saves that failed. One whose answer was lost may have overwritten a search all the same. */
const failed = new WeakMap<SearchParamsFilters, Failed>();

/** What a search had before this save, and before a failed one has put there what nobody chose. */
function getOwnChoices(search: SavedSearchFragment, last: Failed | undefined): SavedSearchChoices {
  const now = getSavedSearchChoices(search);
  const earlier = last?.before?.find(({ id }) => id === search.id);
  if (!last || !earlier) return now;

  const was = getSavedSearchChoices(earlier);
  const isOverwritten = (part: keyof SavedSearchChoices) =>
    !(part in last.changes) && now[part] === last.choices[part];
  return {
    name: isOverwritten('name') ? was.name : now.name,
    push: isOverwritten('push') ? was.push : now.push,
    email: isOverwritten('email') ? was.email : now.email,
  };
}

/**
 * Saves the filters on show. The server keeps one saved search for the same homes, and a save overwrites its name and
 * alerts. Only the answer tells whether there was one, and which: the list can show it with other filters, or have
 * changed since the form was filled in. It then gets back whatever the user has not changed.
 *
 * Rejects unless all is stored.
 */
export async function handleSaveSearchAttempt(
  { filters, analyticsTaxonomy: taxonomy, onSaved }: SaveSearchPayload,
  { choices, changes }: Attempt,
): Promise<void> {
  const isStillThere = rememberPlace();
  const hasSessionEnded = watchSession();
  const userId = getSignedInUserId();
  const askForList = async () => {
    const list = await reloadSavedSearches();
    // The next user gets no search of this one, nor any news of it.
    if (hasSessionEnded()) throw new Error('The session ended before a search was saved');
    return list;
  };
  const listed = (await askForList()) ?? client.readQuery({ query: GET_SAVED_SEARCHES })?.user.savedSearches;
  const last = failed.get(filters);
  failed.set(filters, { choices, changes, before: last?.before ?? listed });

  const { name, push, email } = choices;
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
  const met = listed?.find(isSaved);
  const own = met && getOwnChoices(met, last);
  const wanted = { ...choices, ...own, name: own?.name || name, ...changes };
  if (met) await changeSavedSearch(met.id, wanted);
  const id = (met ?? (await askForList())?.find(isSaved))?.id;
  failed.delete(filters);
  if (id) onSaved?.(id);

  trackSearchWrite({ eventName: push === null ? 'Disable Push' : 'Enable Push', taxonomy });
  trackSearchWrite({
    eventName: 'Save Search',
    taxonomy: { ...taxonomy, push_enabled: push !== null, email_enabled: email !== null },
  });
  logger.info('Search saved successfully', { searchId: searchFp });
  const text = isStillThere() && wanted.name === name ? undefined : wanted.name;
  notify({ type: 'success', heading: 'Search saved', text });
}
