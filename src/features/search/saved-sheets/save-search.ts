import { notify } from '@/design-system/toast';
import { reloadSavedSearches } from '@/features/account/alerts';
import {
  reportFailedWrite,
  setSavedSearchLastViewedAt,
  trackSearchWrite,
  type SaveSearchPayload,
} from '@/features/search/saved';
import { SAVE_NEW_SEARCH } from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { send } from '@/services/network';
import { logger } from '@/utils/logger';

import { formatFilters, type SearchChoices } from './format-filters';
import { markSaved } from './mark-saved';

/** Answers whether the search is saved. Either outcome raises its own toast. */
export async function handleSaveSearchAttempt(
  { filters, analyticsTaxonomy: taxonomy, editSearch }: SaveSearchPayload,
  choices: SearchChoices,
): Promise<boolean> {
  const userId = getSignedInUserId();
  if (userId === undefined) return false;

  const { email, mobile, emailFrequency } = choices;
  const searchFields = formatFilters(filters, choices);

  logger.info('Saving search', { filters: JSON.stringify(filters), email, mobile, emailFrequency });
  const saved = await send(SAVE_NEW_SEARCH, { searchFields }).catch((error) =>
    reportFailedWrite(error, { filters: searchFields, email, mobile, emailFrequency }),
  );
  if (!saved) return false;

  try {
    if (saved.userAlertId) setSavedSearchLastViewedAt(userId, String(saved.userAlertId));
  } catch (error) {
    logger.captureException(error);
  }

  // The answer names only the fingerprint, and a search is deleted by its id.
  const searches = await reloadSavedSearches();
  const id = searches?.find(({ searchFp }) => searchFp === saved.searchFp)?.id;
  if (id && !editSearch) markSaved(filters, id);

  trackSearchWrite({ eventName: mobile ? 'Enable Push' : 'Disable Push', taxonomy });
  trackSearchWrite({
    eventName: 'Save Search',
    taxonomy: { ...taxonomy, push_enabled: mobile, email_enabled: email },
  });
  logger.info('Search saved successfully', { searchId: saved.searchFp });
  notify({ type: 'success', heading: 'Search saved' });
  return true;
}
