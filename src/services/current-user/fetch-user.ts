import { CombinedGraphQLErrors, type FetchPolicy } from '@apollo/client';

import { USER, type FetchUserQuery } from '@/graphql';
import { client } from '@/services/network';

/** Errors that the server reports leave whatever data came with them; a request that fails rejects. */
export async function fetchUser({ fetchPolicy }: { fetchPolicy?: FetchPolicy } = {}): Promise<
  FetchUserQuery | undefined
> {
  const { data, error } = await client.query({ query: USER, fetchPolicy, errorPolicy: 'all' });
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return data ?? undefined;
}
