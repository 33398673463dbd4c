import type { ApolloCache, Reference } from '@apollo/client';

import {
  ADD_ALERT_TO_SAVED_SEARCH,
  EDIT_SAVED_SEARCH_ALERT,
  GET_SAVED_SEARCHES,
  type AlertFragment,
  type SavedSearchesQuery,
} from '@/graphql';
import { change, SessionOverError, type Send } from '@/services/network';
import { holds } from '@/utils/equal';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

import {
  ALERT_CHANNELS,
  getAlertWrites,
  getSavedSearchChoices,
  type AlertWrite,
  type SavedSearchChoices,
} from './saved-search-choices';

const identify = (cache: ApolloCache, searchId: string) =>
  cache.identify({ __typename: 'SavedSearch', id: searchId });

async function handleCreateSearchAlertAttempt(
  send: Send,
  searchId: string,
  { channel, frequency }: AlertWrite,
): Promise<AlertFragment> {
  logger.info('Creating a new alert', { searchId, channel, frequency });
  const input = { channel: ALERT_CHANNELS[channel], frequency };
  const added = await send(
    ADD_ALERT_TO_SAVED_SEARCH,
    { searchId, input },
    {
      update(cache, alert) {
        cache.modify<{ alerts: readonly Reference[] }>({
          id: identify(cache, searchId),
          fields: {
            alerts: (alerts, { toReference }) => compact([toReference(alert, true), ...alerts]),
          },
        });
      },
    },
  );
  logger.info('Search alert created', { alertId: added.id, channel, frequency });
  return added;
}

async function handleUpdateSearchAlertAttempt(
  send: Send,
  searchId: string,
  input: { id: string; frequency: number | null; name?: string },
): Promise<AlertFragment> {
  const context = { searchId, alertId: input.id, frequency: input.frequency };
  logger.info('Updating alert', context);
  const { name } = input;
  const updated = await send(
    EDIT_SAVED_SEARCH_ALERT,
    { input },
    {
      update(cache) {
        if (name === undefined) return;
        cache.modify({ id: identify(cache, searchId), fields: { name: () => name } });
      },
    },
  );
  logger.info('Search alert updated', context);
  return updated;
}

export const findSavedSearch = ({ user }: SavedSearchesQuery, searchId: string) =>
  user.savedSearches?.find(({ id }) => id === searchId);

/**
 * Changes the name and the alerts of one saved search. Give it only what the user has changed: the rest stays as the
 * server has it by now, which another device may have changed. Sends one request after another, also past one that
 * fails, but then switches nothing off. Rejects unless all is stored.
 */
export async function changeSavedSearch(
  searchId: string,
  changes: Partial<SavedSearchChoices>,
  onStored?: (alert: AlertWrite) => void,
): Promise<void> {
  await change(
    { query: GET_SAVED_SEARCHES, entry: searchId },
    async ({ read, send }) => {
      const list = await read();
      if (!list.user.loggedIn) throw new SessionOverError();
      const search = findSavedSearch(list, searchId);
      if (!search) throw new Error('This saved search is not on the server’s list');

      const failures: unknown[] = [];
      const alerts = new Map(search.alerts.map((alert) => [alert.id, alert]));
      for (const write of getAlertWrites(search.alerts, changes)) {
        const { id, frequency } = write;
        // After a failure no alert is switched off: it may be the only one that is left.
        if (frequency === null && failures.length > 0) continue;
        try {
          const alert = id
            ? await handleUpdateSearchAlertAttempt(send, searchId, { id, frequency })
            : await handleCreateSearchAlertAttempt(send, searchId, write);
          alerts.set(alert.id, alert);
          onStored?.(write);
        } catch (error) {
          failures.push(error);
        }
      }
      if (changes.name !== undefined && changes.name !== search.name) {
        // Only an alert can carry a new name. A search without any gets one that is off.
        let [alert] = alerts.values();
        if (!alert) {
          const off = { channel: 'email', frequency: null } as const;
          alert = await handleCreateSearchAlertAttempt(send, searchId, off);
        }
        const { id, frequency } = alert;
        await handleUpdateSearchAlertAttempt(send, searchId, { id, frequency, name: changes.name });
      }
      if (failures.length > 0) throw failures[0];
    },
    (list) => {
      const search = findSavedSearch(list, searchId);
      return search !== undefined && holds(getSavedSearchChoices(search), changes);
    },
  );
}
