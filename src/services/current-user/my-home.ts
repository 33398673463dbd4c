import { Property, type TrackedPropertyRelationship } from '@/graphql';
import { refetchQuery } from '@/services/network';
import { isMyHomeRelationship } from '@/services/property';

import { getShownUprn, showFirstHome } from './shown-home';

export type TrackedPropertyItem = {
  property: { uprn: string; trackedProperty: { relationship: TrackedPropertyRelationship | null } | null };
};

export function getFirstPropertyWthHomeOwnerRelationship<Item extends TrackedPropertyItem>(
  items: readonly Item[] | null | undefined,
): Item | undefined {
  return items?.find(({ property }) => isMyHomeRelationship(property.trackedProperty?.relationship));
}

async function isStillMyHome(uprn: string): Promise<boolean> {
  const { data } = await refetchQuery({ query: Property, variables: { uprn } });
  return isMyHomeRelationship(data?.property?.trackedProperty?.relationship);
}

/** Points My Home at the first of the user's own homes, unless it already shows one of them. */
export async function setMyHome({
  trackedProperties = [],
}: {
  trackedProperties?: readonly TrackedPropertyItem[];
}): Promise<void> {
  const candidate = getFirstPropertyWthHomeOwnerRelationship(trackedProperties);
  const shown = getShownUprn();
  if (candidate && shown) {
    const isMyHome = await isStillMyHome(shown);
    if (isMyHome) return;
  }
  // The user may have chosen another one while the server was asked.
  if (getShownUprn() === shown) showFirstHome(candidate?.property.uprn);
}
