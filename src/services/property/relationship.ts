import { TrackedPropertyRelationship } from '@/graphql';

/** Owning a home or letting it makes it one of the user's own; any other relationship only watches it. */
export function isMyHomeRelationship(relationship: TrackedPropertyRelationship | null | undefined): boolean {
  return (
    relationship === TrackedPropertyRelationship.Homeowner ||
    relationship === TrackedPropertyRelationship.Landlord
  );
}
