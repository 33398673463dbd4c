import type { ApolloClient, OperationVariables } from '@apollo/client';

import { withTimeout } from '@/utils/async';

import { isAnswered } from './answers';
import { client } from './client';

/** `client.query` that skips the cache, and shares no request that is on its way, as that one may hang. */
export function refetchQuery<Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
) {
  const context = { ...question.context, queryDeduplication: false };
  return client.query<Data, Variables>({ ...question, context, fetchPolicy: 'network-only' });
}

const READ_BACK_MS = 5000;

/** What the server holds after a press. Undefined if it takes too long, as the user is waiting. */
export async function readBack<Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
) {
  const answer = await withTimeout(refetchQuery(question), READ_BACK_MS).catch(() => undefined);
  return answer?.data;
}

/**
 * The same after a press that has failed, where only this tells whether its answer alone was lost. It may take as long as
 * any other question: the line is the one that has just lost an answer.
 */
export async function readBackInDoubt<Data, Variables extends OperationVariables>(
  question: ApolloClient.QueryOptions<Data, Variables>,
) {
  const answer = await refetchQuery(question).catch(() => undefined);
  return answer?.data;
}

/** Asks again unless the answer is fresh. Never rejects: one that can't be renewed stays. */
export async function renew(question: ApolloClient.QueryOptions): Promise<void> {
  if (!isAnswered(question)) await refetchQuery(question).catch(() => undefined);
}
