import type { TypedDocumentNode } from '@apollo/client';
import { skipToken } from '@apollo/client/react';

import { useQuery } from '@/services/network';

/**
 * The question about one part of a home, which its form and its changes share: what else fails of the home stops neither.
 * Nobody asks it with `errorPolicy: 'all'`, so the part is whole or has failed, and never passes for an empty one.
 */
export type HomePart<Part> = TypedDocumentNode<{ property: Part | null }, { uprn: string }>;

/**
 * Watches what the server holds of a home for its user. `home` is null if there is no such home, and undefined while it
 * is loading or has failed. `loading` stays off while a record is at hand.
 */
export function useHome<Part>(part: HomePart<Part>, uprn: string, { skip = false } = {}) {
  const { data, loading, refetch } = useQuery(part, skip ? skipToken : { variables: { uprn } });
  const home = data?.property as Part | null | undefined;
  return { home, loading: loading && !home, refetch };
}
