import type { Reference } from '@apollo/client';

import {
  ADD_ALERT_TO_SAVED_SEARCH,
  EDIT_SAVED_SEARCH_ALERT,
  GET_SAVED_SEARCHES,
  type AlertFragment,
  type SavedSearchAlertChannel,
} from '@/graphql';
import { askAfresh, client, getErrorKind, send } from '@/services/network';
import { logger } from '@/utils/logger';

/** The frequency is the days between two alerts; null switches the channel off and keeps its record. */
export type AlertChange = { searchId: string; channel: SavedSearchAlertChannel; frequency: number | null };

const cacheIdOf = (searchId: string) => client.cache.identify({ __typename: 'SavedSearch', id: searchId });

/** Read it when a request goes out: the one before may have added an alert. */
export function readCachedAlerts(searchId: string): AlertFragment[] | undefined {
  const searches = client.readQuery({ query: GET_SAVED_SEARCHES })?.user.savedSearches;
  return searches?.find(({ id }) => id === searchId)?.alerts;
}

/** Rejects unless the server has stored the alert. */
export async function addAlert({ searchId, ...input }: AlertChange): Promise<AlertFragment> {
  const added = await send(ADD_ALERT_TO_SAVED_SEARCH, { searchId, input });

  // The next change has to find this alert, and not add another.
  client.cache.modify<{ alerts: readonly Reference[] }>({
    id: cacheIdOf(searchId),
    fields: {
      alerts: (alerts, { readField, toReference }) => {
        const reference = toReference(added);
        if (!reference || !Array.isArray(alerts)) return alerts;
        return [reference, ...alerts.filter((alert) => readField('id', alert) !== added.id)];
      },
    },
  });
  return added;
}

/** Rejects unless the server has stored the change. A name renames the search that the alert belongs to. */
export async function editAlert(
  searchId: string,
  input: { id: string; frequency: number | null; name?: string },
): Promise<AlertFragment> {
  const edited = await send(EDIT_SAVED_SEARCH_ALERT, { input });

  // The answer holds the alert only.
  const { name } = input;
  if (name !== undefined) client.cache.modify({ id: cacheIdOf(searchId), fields: { name: () => name } });
  return edited;
}

/** For after a write. Answers nothing when it fails. */
export async function reloadSavedSearches() {
  try {
    const { data } = await askAfresh({ query: GET_SAVED_SEARCHES });
    return data?.user.savedSearches;
  } catch (error) {
    logger.warning('Could not reload the saved searches', { kind: getErrorKind(error) });
    return undefined;
  }
}
