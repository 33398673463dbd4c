import type { ApolloClient, OperationVariables } from '@apollo/client';

import { isAnswered } from './answers';
import { client } from './client';

/** `client.query` for what the server holds now, whatever the cache does, and however long another request hangs. */
export function askAfresh<Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
) {
  const context = { ...question.context, queryDeduplication: false };
  return client.query<Data, Variables>({ ...question, context, fetchPolicy: 'network-only' });
}

/** Asks again unless the answer is young. Never rejects: one that can't be renewed stays. */
export async function renew(question: ApolloClient.QueryOptions): Promise<void> {
  if (!isAnswered(question)) await askAfresh(question).catch(() => undefined);
}
