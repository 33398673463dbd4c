import { skipToken } from '@apollo/client/react';

import { MY_HOME_PROPERTY_QUERY } from '@/graphql';
import { useQuery } from '@/services/network';

/** Watches what the server holds of a home for its user. `loading` stays off while a record is at hand. */
export function useHome(uprn: string, { skip = false } = {}) {
  const { data, loading, refetch } = useQuery(
    MY_HOME_PROPERTY_QUERY,
    skip ? skipToken : { variables: { uprn } },
  );
  const home = data?.property;
  return { home, loading: loading && !home, refetch };
}
