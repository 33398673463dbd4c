import type { ApolloClient, OperationVariables } from '@apollo/client';

import { client } from './client';

/** A request that is already on its way may have left before the change that another one is sent for. */
export const OWN_REQUEST = { queryDeduplication: false } as const;

/** `client.query` for after a change: the server is asked now, whatever the cache holds or another request brings. */
export function askAfresh<Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
) {
  const afresh = { fetchPolicy: 'network-only', context: { ...question.context, ...OWN_REQUEST } } as const;
  return client.query<Data, Variables>({ ...question, ...afresh });
}
