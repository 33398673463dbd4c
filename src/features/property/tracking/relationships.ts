import { TrackedPropertyRelationship } from '@/graphql';

const { Homeowner, Landlord, Tenant, InterestedInBuying, Interested } = TrackedPropertyRelationship;

/** In the order in which pickers list them. */
export const relationships = new Map<TrackedPropertyRelationship, string>([
  [Homeowner, 'Homeowner'],
  [Landlord, 'Landlord'],
  [Tenant, 'Tenant'],
  [InterestedInBuying, 'Interested in buying'],
  [Interested, 'Just curious'],
]);

/** A relationship as a choice to pick. */
export function getRelationshipCopy(relationship: TrackedPropertyRelationship): string {
  const label = (relationships.get(relationship) ?? relationship).toLowerCase();
  const isRole = relationship !== InterestedInBuying && relationship !== Interested;
  return isRole ? `I'm the ${label}` : `I'm ${label}`;
}

/** The relationship that a tracked property has now. */
export function getTrackedRelationshipCopy(
  relationship: TrackedPropertyRelationship | null | undefined,
): string {
  if (!relationship) return 'Add relationship to property';
  return relationship === Interested ? 'Tracking because I am curious' : getRelationshipCopy(relationship);
}
