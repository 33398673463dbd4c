import { CombinedGraphQLErrors, type FetchPolicy } from '@apollo/client';

import { USER, type FetchUserQuery } from '@/graphql';
import { askAfresh, client } from '@/services/network';

/** Errors that the server reports leave whatever data came with them; a request that fails rejects. */
export async function fetchUser({ fetchPolicy }: { fetchPolicy?: FetchPolicy } = {}): Promise<
  FetchUserQuery | undefined
> {
  const question = { query: USER, errorPolicy: 'all' } as const;
  const { data, error } = await (fetchPolicy === 'network-only'
    ? askAfresh(question)
    : client.query({ ...question, fetchPolicy }));
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return data ?? undefined;
}
