import { GET_TRACKED_PROPERTIES } from '@/graphql';
import { refetchQuery } from '@/services/network';

/** The user query brings the first tracked property only. Rejects when the request fails. */
export async function fetchAllTrackedProperties(total: number) {
  const { data } = await refetchQuery({
    query: GET_TRACKED_PROPERTIES,
    variables: { offset: 0, limit: total },
  });
  return data?.user.trackedProperties.items;
}
