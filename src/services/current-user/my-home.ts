import type { TrackedPropertyRelationship } from '@/graphql';
import { REACTIVE_VARIABLE } from '@/services/network';
import { fetchProperty, isMyHomeRelationship } from '@/services/property';

export type TrackedPropertyItem = {
  property: { uprn: string; trackedProperty: { relationship: TrackedPropertyRelationship | null } | null };
};

export function getFirstPropertyWthHomeOwnerRelationship<Item extends TrackedPropertyItem>(
  items: readonly Item[] | null | undefined,
): Item | undefined {
  return items?.find(({ property }) => isMyHomeRelationship(property.trackedProperty?.relationship));
}

async function isStillMyHome(uprn: string): Promise<boolean> {
  const data = await fetchProperty({ uprn });
  return isMyHomeRelationship(data?.property?.trackedProperty?.relationship);
}

/** Points My Home at the first of the user's own homes, unless it already shows one of them. */
export async function setMyHome({
  trackedProperties = [],
}: {
  trackedProperties?: readonly TrackedPropertyItem[];
}): Promise<void> {
  const { myHome } = REACTIVE_VARIABLE;
  const candidate = getFirstPropertyWthHomeOwnerRelationship(trackedProperties);
  if (!candidate) {
    myHome(undefined);
    return;
  }

  const shown = myHome()?.uprn;
  if (shown && (await isStillMyHome(shown))) return;
  myHome({ __typename: 'MyHome', uprn: candidate.property.uprn });
}
