import type { FetchPolicy } from '@apollo/client';

import { Property, type PropertyQuery } from '@/graphql';
import { askAfresh, client } from '@/services/network';

type Options = { uprn: string; fetchPolicy?: FetchPolicy };

/** Loads the full property record once, outside any screen. Rejects when the request fails. */
export async function fetchProperty({
  uprn,
  fetchPolicy = 'cache-first',
}: Options): Promise<PropertyQuery | undefined> {
  const question = { query: Property, variables: { uprn } };
  const { data } = await (fetchPolicy === 'network-only'
    ? askAfresh(question)
    : client.query({ ...question, fetchPolicy }));
  return data;
}
