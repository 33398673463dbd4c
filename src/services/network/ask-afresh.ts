import type { ApolloClient, OperationVariables } from '@apollo/client';

import { isAnswered } from './answers';
import { client } from './client';

/** `client.query` for what the server holds now, whatever the cache does. */
export const askAfresh = <Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
) => client.query<Data, Variables>({ ...question, fetchPolicy: 'network-only' });

/** Asks again unless the answer is young. Never rejects: one that can't be renewed stays. */
export async function renew(question: ApolloClient.QueryOptions): Promise<void> {
  if (!isAnswered(question)) await askAfresh(question).catch(() => undefined);
}
