import { notify } from '@/design-system/toast';
import { reloadSavedSearches } from '@/features/account/alerts';
import {
  formatFilters,
  noteSavedSearch,
  setSavedSearchLastViewedAt,
  trackSearchWrite,
  type SaveSearchPayload,
  type SearchChoices,
} from '@/features/search/saved';
import { SAVE_NEW_SEARCH } from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { send } from '@/services/network';
import { logger } from '@/utils/logger';

/** Rejects unless the server has saved the search. */
export async function handleSaveSearchAttempt(
  { filters, analyticsTaxonomy: taxonomy }: SaveSearchPayload,
  choices: SearchChoices,
): Promise<void> {
  const userId = getSignedInUserId();
  const { email, mobile, emailFrequency } = choices;

  logger.info('Saving search', { filters: JSON.stringify(filters), email, mobile, emailFrequency });
  const saved = await send(SAVE_NEW_SEARCH, { searchFields: formatFilters(filters, choices) });
  try {
    if (userId !== undefined && saved.userAlertId) {
      setSavedSearchLastViewedAt(userId, String(saved.userAlertId));
    }
  } catch (error) {
    // The search is saved all the same.
    logger.captureException(error);
  }

  // The answer names only the fingerprint, and a search is deleted by its id.
  const searches = await reloadSavedSearches();
  const id = searches?.find(({ searchFp }) => searchFp === saved.searchFp)?.id;
  if (id) noteSavedSearch(filters, id);

  trackSearchWrite({ eventName: mobile ? 'Enable Push' : 'Disable Push', taxonomy });
  trackSearchWrite({
    eventName: 'Save Search',
    taxonomy: { ...taxonomy, push_enabled: mobile, email_enabled: email },
  });
  logger.info('Search saved successfully', { searchId: saved.searchFp });
  notify({ type: 'success', heading: 'Search saved' });
}
