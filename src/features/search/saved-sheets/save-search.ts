import { notify } from '@/design-system/toast';
import { findSavedSearch, type SavedSearchChoices } from '@/features/account/alerts';
import { rememberWhereabouts } from '@/features/common/whereabouts';
import { reportFailure } from '@/features/common/saving';
import { transformToStoredSavedSearches } from '@/features/search/labels';
import { markSaved } from '@/features/search/on-show';
import {
  formatFilters,
  setSavedSearchLastViewedAt,
  toAlertNumber,
  toSearch,
  trackSearchWrite,
  type SaveSearchPayload,
} from '@/features/search/saved';
import { GET_SAVED_SEARCHES, SAVE_NEW_SEARCH, type SavedSearchesQuery } from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { askAfresh, change } from '@/services/network';
import type { SearchParamsFilters } from '@/state/search-filters';
import { logger } from '@/utils/logger';

const NO_CHOICES = { name: '', mobile: false, email: false, emailFrequency: 0 };

/** A search by what the server's list says of it. */
function describe({ duration, transportType, buyerIncentive, ...filters }: SearchParamsFilters): string {
  const { identifier, q, ...fields } = formatFilters(filters, NO_CHOICES);
  // What stands for "any" differs from where the filters come from.
  const isChosen = (part: unknown) => part && part !== 'include';
  return JSON.stringify(Object.values(fields).map((value) => [value].flat().filter(isChosen)));
}

type Saved = { name: string; filters: SearchParamsFilters; alertNumber?: number | null };

/**
 * The saved search that a save has made, or overwritten: by its alert, or where none is known as the one that has changed
 * and keeps the same filters. It must never be taken for another one, which "Saved" would then delete.
 */
function findSaved(
  now: SavedSearchesQuery,
  before: SavedSearchesQuery | undefined,
  { name, filters, alertNumber }: Saved,
) {
  const found = transformToStoredSavedSearches(now).filter((search) =>
    alertNumber
      ? search.alerts.some(({ id }) => toAlertNumber(id) === String(alertNumber))
      : before &&
        findSavedSearch(before, search.id)?.updatedOn !== search.updatedOn &&
        search.name === name &&
        describe(toSearch(search).filters) === describe(filters),
  );
  return found.length === 1 ? found[0] : undefined;
}

/** Saves a search as the form shows it. Rejects unless it is stored. */
export async function handleSaveSearchAttempt(
  { filters, analyticsTaxonomy: taxonomy, searchKey }: SaveSearchPayload,
  { name, push, email }: SavedSearchChoices,
): Promise<void> {
  const isStillThere = rememberWhereabouts();
  logger.info('Saving search', { filters: JSON.stringify(filters), push, email });
  const searchFields = formatFilters(filters, {
    name,
    mobile: push !== null,
    email: email !== null,
    emailFrequency: email ?? 0,
  });

  const { held, answer, now } = await change(
    { query: GET_SAVED_SEARCHES },
    async ({ read, send }) => {
      await read().catch(() => undefined);
      return send(SAVE_NEW_SEARCH, { searchFields });
    },
    (list, before) => findSaved(list, before, { name, filters }) !== undefined,
  );
  const alertNumber = answer?.userAlertId;
  const userId = getSignedInUserId();
  if (userId !== undefined && alertNumber) setSavedSearchLastViewedAt(userId, String(alertNumber));

  const mark = (list: SavedSearchesQuery | undefined) => {
    const found = list && findSaved(list, held, { name, filters, alertNumber });
    if (found && searchKey) markSaved(searchKey, found.id);
    return found;
  };
  const saved = mark(now);
  // The list was too slow to tell which saved search this is. It is marked later, as the user is waiting.
  if (!now) askAfresh({ query: GET_SAVED_SEARCHES }).then(({ data }) => mark(data), reportFailure);

  trackSearchWrite({ eventName: push === null ? 'Disable Push' : 'Enable Push', taxonomy });
  trackSearchWrite({
    eventName: 'Save Search',
    taxonomy: { ...taxonomy, push_enabled: push !== null, email_enabled: email !== null },
  });
  logger.info('Search saved successfully', { searchId: saved?.id });
  // A server may keep one saved search for all that look alike to it.
  const replaced = saved && held && findSavedSearch(held, saved.id)?.name;
  const text = replaced ? `It replaces “${replaced}”.` : isStillThere() ? undefined : name;
  notify({ type: 'success', heading: 'Search saved', text });
}
