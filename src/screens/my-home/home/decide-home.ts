import type { MyHomeProperty } from '@/features/property/vocabulary';
import { isMyHomeRelationship } from '@/services/property';

type Pending = 'loading' | 'failed';

type TrackedHomes = {
  loggedIn: boolean;
  /** The UPRNs of the user's own homes, among the tracked properties that have been loaded. */
  homes: readonly string[];
  isComplete: boolean;
};

export type Knowledge = {
  /** The home that the device remembers. */
  uprn: string | undefined;
  /** Its record; null if there is no such property. */
  property: MyHomeProperty | null | Pending;
  list: TrackedHomes | Pending;
  /** Whether the server has said that there is no such property. */
  isMissing: (uprn: string) => boolean;
  /** Known without the list. */
  isSignedOut: boolean;
};

/** `uprn` is the home that the device has to remember from now on. */
export type HomeOnShow =
  | { state: 'ready'; uprn: string; property: MyHomeProperty }
  | { state: 'loading'; uprn: string | undefined; needsWholeList?: true }
  | { state: 'failed'; uprn: string | undefined }
  | { state: 'none'; uprn?: undefined };

/** Which home My Home shows, and in which state. One is only given up when it is known to be no home. */
export function decideHome({ uprn, property, list, isMissing, isSignedOut }: Knowledge): HomeOnShow {
  function show(): HomeOnShow {
    if (!uprn || !property || property === 'failed') return { state: 'failed', uprn };
    return property === 'loading' ? { state: property, uprn } : { state: 'ready', uprn, property };
  }

  if (list === 'loading') return uprn && property ? show() : { state: 'loading', uprn };
  if (list === 'failed') return !uprn && isSignedOut ? { state: 'none' } : show();
  if (!list.loggedIn) return { state: 'none' };

  if (uprn && property) {
    const isKnown = typeof property === 'object';
    const isOwn = isKnown && isMyHomeRelationship(property.trackedProperty?.relationship);
    const isOpen = property === 'loading' || (property === 'failed' && !list.isComplete);
    if (list.homes.includes(uprn) || isOwn || isOpen) return show();
  }

  const next = list.homes.find((home) => !isMissing(home));
  if (next) return { state: 'loading', uprn: next };
  // New trackings go on top, so they can push every home off the first page.
  if (!list.isComplete) return { state: 'loading', uprn: undefined, needsWholeList: true };
  return list.homes.length > 0 ? { state: 'failed', uprn: uprn ?? list.homes[0] } : { state: 'none' };
}
