import { skipToken, useQuery } from '@apollo/client/react';

import { MY_HOME_PROPERTY_QUERY } from '@/graphql';
import { OWN_REQUEST } from '@/services/network';

/**
 * Watches what the server holds of a home for its user, and asks for it anew: for forms, which another device may
 * have outdated. `loading` stays off while a record is at hand.
 */
export function useHome(uprn: string, { skip = false } = {}) {
  const { data, previousData, loading, refetch } = useQuery(
    MY_HOME_PROPERTY_QUERY,
    skip ? skipToken : { variables: { uprn }, fetchPolicy: 'cache-and-network', context: OWN_REQUEST },
  );
  // A form that has begun outlasts a refetch that fails.
  const earlier = previousData?.property?.uprn === uprn ? previousData.property : undefined;
  const home = data?.property ?? earlier;
  return { home, loading: loading && !home, refetch };
}
