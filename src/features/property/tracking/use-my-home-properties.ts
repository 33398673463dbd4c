import { useMemo } from 'react';

import { GET_TRACKED_PROPERTIES, type TrackedPropertiesQueryVariables } from '@/graphql';
import { useQuery } from '@/services/network';
import { isMyHomeRelationship } from '@/services/property';

type Options = {
  /** Without a page the server answers the whole list. */
  variables?: TrackedPropertiesQueryVariables;
  skip?: boolean;
};

/** The tracked properties that the user owns or lets, in the server's order. */
export function useMyHomeProperties(options?: Options) {
  const { data, loading, error, refetch } = useQuery(GET_TRACKED_PROPERTIES, options);
  const items = data?.user.trackedProperties.items;
  const myHomeProperties = useMemo(
    () => items?.filter(({ property }) => isMyHomeRelationship(property.trackedProperty?.relationship)) ?? [],
    [items],
  );
  const hasMore = (data?.user.trackedProperties.total ?? 0) > (items?.length ?? 0);
  return { myHomeProperties, hasMore, loading, error, refetch };
}
