import { skipToken } from '@apollo/client/react';

import { Property } from '@/graphql';
import { useQuery } from '@/services/network';

/**
 * Watches the full record of one property. `loading` is for a record that is not at hand, and stays off while one
 * is refreshed. Once it is off, a missing record means a failure or an unknown UPRN. `refetch` may reject.
 */
export function useProperty({ uprn, skip = false }: { uprn: string; skip?: boolean }) {
  const { data, loading, refetch } = useQuery(Property, skip ? skipToken : { variables: { uprn } });
  return { data, loading: loading && !data?.property, refetch };
}
