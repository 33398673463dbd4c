import { CombinedGraphQLErrors, type FetchPolicy } from '@apollo/client';

import { USER, type FetchUserQuery } from '@/graphql';
import { refetchQuery, client } from '@/services/network';

/** Resolves to the data that came, also beside errors that the server reports. Rejects if the request itself fails. */
export async function fetchUser({ fetchPolicy }: { fetchPolicy?: FetchPolicy } = {}): Promise<
  FetchUserQuery | undefined
> {
  const question = { query: USER, errorPolicy: 'all' } as const;
  const { data, error } = await (fetchPolicy === 'network-only'
    ? refetchQuery(question)
    : client.query({ ...question, fetchPolicy }));
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return data ?? undefined;
}
