import type { Reference } from '@apollo/client';

import { reloadSavedSearches } from '@/features/account/saved-searches';
import {
  ADD_ALERT_TO_SAVED_SEARCH,
  EDIT_SAVED_SEARCH_ALERT,
  GET_SAVED_SEARCHES,
  type AlertFragment,
} from '@/graphql';
import { askAfresh, client, send } from '@/services/network';
import { logger } from '@/utils/logger';

import {
  ALERT_CHANNELS,
  getAlertWrites,
  type AlertWrite,
  type SavedSearchChoices,
} from './saved-search-choices';

const cacheIdOf = (searchId: string) => client.cache.identify({ __typename: 'SavedSearch', id: searchId });

async function handleCreateSearchAlertAttempt(
  searchId: string,
  { channel, frequency }: AlertWrite,
): Promise<AlertFragment> {
  logger.info('Creating a new alert', { searchId, channel, frequency });
  const added = await send(ADD_ALERT_TO_SAVED_SEARCH, {
    searchId,
    input: { channel: ALERT_CHANNELS[channel], frequency },
  });

  client.cache.modify<{ alerts: readonly Reference[] }>({
    id: cacheIdOf(searchId),
    fields: {
      alerts: (alerts, { toReference }) => {
        const reference = toReference(added);
        return reference && Array.isArray(alerts) ? [reference, ...alerts] : alerts;
      },
    },
  });
  logger.info('Search alert created', { alertId: added.id, channel, frequency });
  return added;
}

async function handleUpdateSearchAlertAttempt(
  searchId: string,
  input: { id: string; frequency: number | null; name?: string },
) {
  const context = { searchId, alertId: input.id, frequency: input.frequency };
  logger.info('Updating alert', context);
  await send(EDIT_SAVED_SEARCH_ALERT, { input });
  logger.info('Search alert updated', context);
}

/** Only an alert can carry a new name. A search without any gets one that is off. */
async function rename(searchId: string, name: string) {
  const searches = client.readQuery({ query: GET_SAVED_SEARCHES })?.user.savedSearches;
  const [alert = await handleCreateSearchAlertAttempt(searchId, { channel: 'email', frequency: null })] =
    searches?.find(({ id }) => id === searchId)?.alerts ?? [];
  await handleUpdateSearchAlertAttempt(searchId, { id: alert.id, frequency: alert.frequency, name });
  client.cache.modify({ id: cacheIdOf(searchId), fields: { name: () => name } });
}

/**
 * Changes the name and the alerts of one saved search. Give it only what the user has changed: the rest stays as the
 * server has it by now, which another device may have changed. Sends one request after another, also past one that
 * fails, and rejects unless all is stored.
 */
export async function changeSavedSearch(
  searchId: string,
  { name, push, email }: Partial<SavedSearchChoices>,
  onStored?: (alert: AlertWrite) => void,
): Promise<void> {
  const { data } = await askAfresh({ query: GET_SAVED_SEARCHES });
  const search = data?.user.savedSearches?.find(({ id }) => id === searchId);
  if (!search) throw new Error('This saved search is not on the server’s list');

  const failures: unknown[] = [];
  const goOn = (error: unknown) => void failures.push(error);
  const writes = [
    ...(push === undefined ? [] : getAlertWrites(search.alerts, 'push', push)),
    ...(email === undefined ? [] : getAlertWrites(search.alerts, 'email', email)),
  ];
  for (const write of writes) {
    const { id, frequency } = write;
    const request = id
      ? handleUpdateSearchAlertAttempt(searchId, { id, frequency })
      : handleCreateSearchAlertAttempt(searchId, write);
    await request.then(() => onStored?.(write)).catch(goOn);
  }
  if (name !== undefined && name !== search.name) await rename(searchId, name).catch(goOn);

  if (failures.length === 0) return;
  // A request that timed out may still have been carried out.
  await reloadSavedSearches();
  throw failures[0];
}
