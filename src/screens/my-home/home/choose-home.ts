import type { TrackedPropertyRelationship } from '@/graphql';
import { isMyHomeRelationship } from '@/services/property';

type Property = {
  uprn: string;
  trackedProperty: { relationship: TrackedPropertyRelationship | null } | null;
};

export type Knowledge = {
  /** What `myHome` names now. */
  uprn: string | undefined;
  /** Its record: null if there is no such property, missing while it loads or after a failure. */
  property: Property | null | undefined;
  isPropertyLoading: boolean;
  /** The UPRNs of the homes among the tracked properties that have been loaded. */
  homes: readonly string[];
  isListComplete: boolean;
};

/** The home to show to a signed-in user. One that is shown is only given up once it is known to be none. */
export function chooseHome({ uprn, property, isPropertyLoading, homes, isListComplete }: Knowledge) {
  if (uprn) {
    if (homes.includes(uprn) || isMyHomeRelationship(property?.trackedProperty?.relationship)) return uprn;
    if (isPropertyLoading || (property === undefined && !isListComplete)) return uprn;
  }
  return homes[0];
}
