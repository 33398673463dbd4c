import type { ApolloClient, OperationVariables } from '@apollo/client';

import { TRACKED_PROPERTIES_PAGINATION_LIMIT } from '@/config';
import {
  GET_TRACKED_PROPERTIES,
  GET_USER_WITH_LISTS as query,
  type FetchUserWithListsQuery,
} from '@/graphql';
import { client, getErrorKind, OWN_REQUEST, watchChanges } from '@/services/network';
import { isDeepEqual } from '@/utils/equal';
import { logger } from '@/utils/logger';

type Homes = FetchUserWithListsQuery['user']['trackedProperties'];

const FIRST_PAGE = { offset: 0, limit: TRACKED_PROPERTIES_PAGINATION_LIMIT };

/** An answer that was on its way while the server accepted a change may lack it, and would undo it here. */
async function ask<Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
): Promise<Data | undefined> {
  const hasChanged = watchChanges();
  const options = { fetchPolicy: 'no-cache', context: OWN_REQUEST } as const;
  const { data } = await client.query<Data, Variables>({ ...question, ...options });
  return hasChanged() ? ask(question) : data;
}

const describe = (homes: Homes['items']) =>
  homes.map(({ property }) => [property.uprn, property.trackedProperty?.relationship]);

/** The lists on show hold more of a home than this answer, and further pages. So they are left alone without need. */
function haveChanged({ total, items }: Homes): boolean {
  const held = client.readQuery({ query, variables: FIRST_PAGE })?.user.trackedProperties;
  if (!held) return false;
  return held.total !== total || !isDeepEqual(describe(held.items.slice(0, items.length)), describe(items));
}

async function reloadLists(): Promise<void> {
  const lists = [...client.getObservableQueries()].filter(({ queryName }) =>
    queryName?.toLowerCase().endsWith('trackedproperties'),
  );
  await Promise.all(lists.map((list) => list.refetch()));
}

/** Brings the alerts of each home to the lists on show, and the whole list to the next sheet about one. */
async function reloadHomes(): Promise<void> {
  const data = await ask({ query: GET_TRACKED_PROPERTIES });
  if (data) client.writeQuery({ query: GET_TRACKED_PROPERTIES, data });
}

/**
 * Asks for all that the user may have changed on another device: their record and consents, the saved searches and
 * homes, and the tracked ones. Answers whether it came. Never rejects.
 */
export async function reloadUser(): Promise<boolean> {
  try {
    const data = await ask({ query, variables: FIRST_PAGE });
    if (!data?.user) return false;

    const { trackedProperties } = data.user;
    const haveHomesChanged = haveChanged(trackedProperties);
    const firstHome = { ...trackedProperties, items: trackedProperties.items.slice(0, 1) };
    client.writeQuery({
      query,
      variables: { offset: 0, limit: 1 },
      data: { ...data, user: { ...data.user, trackedProperties: firstHome } },
    });
    await Promise.all([
      haveHomesChanged && reloadLists(),
      (haveHomesChanged || trackedProperties.total > 0) && reloadHomes(),
    ]);
    return true;
  } catch (error) {
    logger.warning('Could not ask for the user again', { kind: getErrorKind(error) });
    return false;
  }
}
