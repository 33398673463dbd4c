import { GET_TRACKED_PROPERTIES, Property, type FetchUserWithListsQuery } from '@/graphql';
import { askAfresh, client } from '@/services/network';
import { fetchProperty } from '@/services/property';

type FirstPage = FetchUserWithListsQuery['user']['trackedProperties'];

/** The user query brings the first tracked property only. Rejects when the request fails. */
export async function fetchAllTrackedProperties(total: number) {
  const { data } = await askAfresh({
    query: GET_TRACKED_PROPERTIES,
    variables: { offset: 0, limit: total },
  });
  return data?.user.trackedProperties.items;
}

/** Every home in the cache, but for those of the user's lists, came with one of these answers. */
function hasLookedAtHomes(): boolean {
  let hasLooked = false;
  const note = <Held>(held: Held) => {
    hasLooked = true;
    return held;
  };
  const fields = { property: note, propertiesSearch: note, propertiesMapSearch: note };
  client.cache.modify({ broadcast: false, fields });
  return hasLooked;
}

/**
 * Properties that were cached before the sign-in say "not tracked", and lack the owner's figures. Those that
 * the user tracks are asked for again; evicting them would cost the open lists their pages.
 */
export async function reloadCachedProperties({ total, items }: FirstPage): Promise<void> {
  if (!hasLookedAtHomes()) return;
  // The list alone brings a property's cards up to date.
  const tracked = (total > items.length && (await fetchAllTrackedProperties(total))) || items;

  await Promise.all(
    tracked
      .map(({ property }) => property.uprn)
      .filter((uprn) => client.readQuery({ query: Property, variables: { uprn } }))
      .map((uprn) => fetchProperty({ uprn, fetchPolicy: 'network-only' })),
  );
}
